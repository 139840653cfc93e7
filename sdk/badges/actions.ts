import {api, getMany} from '../core/client';
import type {Request} from '../core/request';
import type {Badge} from './types';

export const doFetchBadge =
  ({badgeId, ...rest}: {badgeId: number; userId?: number}): Request<'FETCH_BADGE'> =>
  async dispatch => {
    const {badge} = await api.get<{badge: Badge}>('badges/badge', {id: badgeId, ...rest});
    return dispatch({type: 'FETCH_BADGE', payload: {badgeId, ...rest, badge}});
  };

/** Fetches all badges that a member has won. */
export const doFetchMemberBadges =
  ({memberId}: {memberId: number}): Request<'FETCH_MEMBER_BADGES'> =>
  async dispatch => {
    const {badges = []} = await api.get<{badges?: Badge[]}>('members/badges', {id: memberId});
    return dispatch({type: 'FETCH_MEMBER_BADGES', payload: {memberId, badges}});
  };

export const doFetchManyBadges =
  ({badgeIds}: {badgeIds: number[]}): Request<'FETCH_MANY_BADGES'> =>
  async dispatch => {
    const badges = await getMany<Badge>('badges/badge', 'badge', badgeIds);
    return dispatch({type: 'FETCH_MANY_BADGES', payload: {badgeIds, badges}});
  };

/** Sends what wins a hidden badge: `value` says how far the member has come with it. */
export const doPostElevatorBadge =
  (params: {value: number; userId: number | null}): Request<'POST_ELEVATOR_BADGE'> =>
  async dispatch => {
    const response = await api.post<{badge?: Badge}>('badges/elevator', params);
    return dispatch({type: 'POST_ELEVATOR_BADGE', payload: {...params, response}});
  };
