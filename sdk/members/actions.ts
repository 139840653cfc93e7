import dayjs from 'dayjs';
import {api} from '../core/client';
import {ApiError, errorCodes} from '../core/errors';
import type {Request} from '../core/request';
import {user} from '../core/session';
import type {Member, MemberStats, Notification, Objections, SocioDemo, YearStats} from './types';

/** Fetches the signed-in member: whoever the token belongs to. */
export const doFetchUser =
  (params: {summary?: boolean; memberId?: number} = {}): Request<'FETCH_USER'> =>
  async dispatch => {
    const {member} = await api.get<{member: Member}>('members/infos', {summary: true, ...params});
    user.userId = member.id;
    return dispatch({type: 'FETCH_USER', payload: {...params, memberId: member.id, member}});
  };

export const doFetchMember =
  ({memberId}: {memberId: number}): Request<'FETCH_MEMBER'> =>
  async dispatch => {
    const {member} = await api
      .get<{member: Member}>('members/infos', {id: memberId, summary: true})
      .catch(error => {
        const isPrivate = error instanceof ApiError && error.errorCode === errorCodes.privateProfile;
        if (isPrivate) void dispatch({type: 'MEMBER_HIDDEN', payload: {memberId}});
        throw error;
      });
    return dispatch({type: 'FETCH_MEMBER', payload: {memberId, member}});
  };

// The account

export const doFetchMemberEmail = (): Request<'FETCH_MEMBER_EMAIL'> => async dispatch => {
  const {email, errors = []} = await api.get<{email: string; errors?: Objections}>('members/email');
  return dispatch({type: 'FETCH_MEMBER_EMAIL', payload: {email, errors}});
};

export const doUpdateMemberEmail =
  (params: {email: string}): Request<'UPDATE_MEMBER_EMAIL'> =>
  async dispatch => {
    const {email, errors = []} = await api.post<{email: string; errors?: Objections}>(
      'members/email',
      params,
    );
    return dispatch({type: 'UPDATE_MEMBER_EMAIL', payload: {email, errors}});
  };

export const doUpdateMemberPassword =
  (passwords: {
    current_password: string;
    new_password: string;
    confirmed_password: string;
  }): Request<'UPDATE_MEMBER_PASSWORD'> =>
  async dispatch => {
    const {errors = []} = await api.post<{errors?: Objections}>('members/password', passwords);
    return dispatch({type: 'UPDATE_MEMBER_PASSWORD', payload: {errors}});
  };

export const doFetchMemberSocioDemo = (): Request<'FETCH_MEMBER_SOCIO_DEMO'> => async dispatch => {
  const {sociodemo = {}} = await api.get<{sociodemo?: SocioDemo}>('members/sociodemo');
  return dispatch({type: 'FETCH_MEMBER_SOCIO_DEMO', payload: {sociodemo}});
};

export const doPostMemberSocioDemo =
  (form: SocioDemo): Request<'POST_MEMBER_SOCIO_DEMO'> =>
  async dispatch => {
    const {sociodemo = {}, errors = []} = await api.post<{sociodemo?: SocioDemo; errors?: Objections}>(
      'members/sociodemo',
      {},
      form,
    );
    return dispatch({type: 'POST_MEMBER_SOCIO_DEMO', payload: {...form, sociodemo, errors}});
  };

// Notifications

interface NotificationParams {
  /** Those that were read, too. */
  all?: boolean;
  /** "desc" has the newest first. */
  sort?: string;
  number?: number;
}

export const doFetchMemberNotifications =
  (params: NotificationParams = {}): Request<'FETCH_NOTIFICATIONS_LIST'> =>
  async dispatch => {
    const {notifications = []} = await api.get<{notifications?: Notification[]}>('members/notifications', {
      ...params,
    });
    return dispatch({type: 'FETCH_NOTIFICATIONS_LIST', payload: {...params, notifications}});
  };

/** The current time, in the service's format. */
const now = () => dayjs().format('YYYY-MM-DD HH:mm:ss');

/** Marks all notifications as read, which the service does with those that it answers with. */
export const doMarkAllNotificationsAsRead =
  (params: NotificationParams = {}): Request<'MARK_ALL_NOTIFICATIONS_AS_READ'> =>
  async dispatch => {
    const done = dispatch({type: 'MARK_ALL_NOTIFICATIONS_AS_READ', payload: {...params, seen: now()}});
    await api.get('members/notifications', {...params, auto_mark: true});
    return done;
  };

/** Marks a notification as read on this device alone: the service is told when all are marked. */
export const doMarkNotificationAsRead =
  ({notificationId}: {notificationId: number}): Request<'MARK_NOTIFICATION_AS_READ'> =>
  dispatch =>
    dispatch({type: 'MARK_NOTIFICATION_AS_READ', payload: {notificationId, seen: now()}});

export const doDeleteNotification =
  ({notificationId}: {notificationId: number}): Request<'DELETE_NOTIFICATION'> =>
  async dispatch => {
    const done = dispatch({type: 'DELETE_NOTIFICATION', payload: {notificationId}});
    await api.remove('members/notification', {id: notificationId});
    return done;
  };

// Statistics

export const doFetchMemberStats =
  ({userId}: {userId: number}): Request<'FETCH_MEMBER_STATS'> =>
  async dispatch => {
    type Answer = MemberStats & {locale?: string; errors?: Objections};
    const answer = await api.get<Answer | null>('members/stats', {id: userId});
    const {locale, errors, ...memberStats} = answer ?? {};
    return dispatch({type: 'FETCH_MEMBER_STATS', payload: {userId, memberStats}});
  };

/** Fetches a year's statistics of a member: the signed-in one when none is named. */
export const doFetchMemberYearStats =
  ({memberId, year}: {memberId?: number; year: number}): Request<'FETCH_MEMBER_YEAR_STATS'> =>
  async dispatch => {
    const {stats} = await api.get<{stats: YearStats}>('members/year', {id: memberId, year});
    return dispatch({type: 'FETCH_MEMBER_YEAR_STATS', payload: {memberId, year, stats}});
  };
