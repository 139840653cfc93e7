import {api, getMany} from '../core/client';
import type {Request} from '../core/request';
import {list, needed} from '../core/schema';
import {badge} from './schema';

export const doFetchBadge =
  ({badgeId, ...rest}: {badgeId: number; userId?: number}): Request<'FETCH_BADGE'> =>
  async dispatch => {
    const answer = await api.get('badges/badge', {id: badgeId, ...rest}, {badge: needed(badge())});
    return dispatch({type: 'FETCH_BADGE', payload: {badgeId, ...rest, ...answer}});
  };

/** Fetches all badges that a member has won. */
export const doFetchMemberBadges =
  ({memberId}: {memberId: number}): Request<'FETCH_MEMBER_BADGES'> =>
  async dispatch => {
    const answer = await api.get('members/badges', {id: memberId}, {badges: list(badge())([])});
    return dispatch({type: 'FETCH_MEMBER_BADGES', payload: {memberId, ...answer}});
  };

/** For screens to come: none asks for it yet. */
export const doFetchManyBadges =
  ({badgeIds}: {badgeIds: number[]}): Request<'FETCH_MANY_BADGES'> =>
  async dispatch => {
    const badges = await getMany('badges/badge', 'badge', badgeIds, badge());
    return dispatch({type: 'FETCH_MANY_BADGES', payload: {badgeIds, badges}});
  };

/**
 * Sends what wins a hidden badge: `value` says how far the member has come with it. Once it is won, it is asked for
 * anew.
 */
export const doPostElevatorBadge =
  (params: {value: number; userId: number | null}): Request<'POST_ELEVATOR_BADGE'> =>
  async dispatch => {
    const response = await api.tell('badges/elevator', params, {badge: badge()});
    return dispatch({type: 'POST_ELEVATOR_BADGE', payload: {...params, response}});
  };
