/*
 * Reads and changes the account, the notifications and the statistics of members. The fetches wait
 * for the answer, have it read by the member parsers and then dispatch it. Deleting a notification
 * or marking all goes the other way round, with the action first and the request after it.
 * `doFetchUser` also writes the shared `user.userId`, which `signed` puts on actions and
 * `doFetchFriends` takes as its default.
 */
import dayjs from 'dayjs';
import {api} from '../core/client';
import {ApiError, errorCodes} from '../core/errors';
import type {Request} from '../core/request';
import {list, needed, text} from '../core/schema';
import {user} from '../core/session';
import {member, memberStats, notification, socioDemo, yearStats} from './schema';
import type {SocioDemo} from './types';

/**
 * Both fetches of a member rely on this: without a readable member there is no answer, so
 * `answer.member.id` needs no check.
 */
const one = {member: needed(member())};
/** Asks for a member without their lists, as they are in this minute. */
const summary = () => ({summary: true, date: dayjs().format('YYYYMMDDHHmm')});

/** Fetches the signed-in member: whoever the token belongs to. */
export const doFetchUser =
  (params: {summary?: boolean; memberId?: number} = {}): Request<'FETCH_USER'> =>
  async dispatch => {
    // The params come last and win, so `summary: false` asks for the member with their lists.
    const answer = await api.get('members/infos', {...summary(), ...params}, one);
    const memberId = answer.member.id;
    // Has to come before the dispatch: `signed` reads `user.userId`, and after a sign-in with only
    // a token the action would otherwise carry null as `me`.
    user.userId = memberId;
    // `memberId` follows the params, so the id from the answer replaces one that the caller gave.
    return dispatch({type: 'FETCH_USER', payload: {...params, memberId, ...answer}});
  };

export const doFetchMember =
  ({memberId}: {memberId: number}): Request<'FETCH_MEMBER'> =>
  async dispatch => {
    const answer = await api.get('members/infos', {id: memberId, ...summary()}, one).catch(error => {
      // Only this one error code says something about the member. Others, such as a lost
      // connection, must not mark the profile as hidden.
      const isPrivate = error instanceof ApiError && error.errorCode === errorCodes.privateProfile;
      if (isPrivate) void dispatch({type: 'MEMBER_HIDDEN', payload: {memberId}});
      // Thrown again so that the caller still sees the request fail; FETCH_MEMBER is then not
      // dispatched.
      throw error;
    });
    return dispatch({type: 'FETCH_MEMBER', payload: {memberId, ...answer}});
  };

// The account

export const doFetchMemberEmail = (): Request<'FETCH_MEMBER_EMAIL'> => async dispatch => {
  // The fallback makes the address a text even when the answer has none.
  const answer = await api.get('members/email', {}, {email: text('')});
  return dispatch({type: 'FETCH_MEMBER_EMAIL', payload: answer});
};

export const doUpdateMemberEmail =
  (params: {email: string}): Request<'UPDATE_MEMBER_EMAIL'> =>
  async dispatch => {
    // If the answer names no address, the one just sent is taken as the new one. An empty text in
    // the answer isn't missing and would be kept.
    const answer = await api.post('members/email', params, {email: text(params.email)});
    return dispatch({type: 'UPDATE_MEMBER_EMAIL', payload: answer});
  };

export const doUpdateMemberPassword =
  (passwords: {
    current_password: string;
    new_password: string;
    confirmed_password: string;
  }): Request<'UPDATE_MEMBER_PASSWORD'> =>
  async dispatch => {
    // Nothing is read from the answer, and the passwords are kept out of the action, whose payload
    // is undefined.
    await api.tell('members/password', passwords);
    return dispatch({type: 'UPDATE_MEMBER_PASSWORD', payload: undefined});
  };

/**
 * Fetching and posting share this shape. An answer without the part gives an empty form instead of
 * failing.
 */
const personal = {sociodemo: socioDemo({})};

export const doFetchMemberSocioDemo = (): Request<'FETCH_MEMBER_SOCIO_DEMO'> => async dispatch => {
  const answer = await api.get('members/sociodemo', {}, personal);
  return dispatch({type: 'FETCH_MEMBER_SOCIO_DEMO', payload: answer});
};

export const doPostMemberSocioDemo =
  (form: SocioDemo): Request<'POST_MEMBER_SOCIO_DEMO'> =>
  async dispatch => {
    // The form is passed apart from the params, which are empty here.
    const answer = await api.post('members/sociodemo', {}, personal, form);
    return dispatch({type: 'POST_MEMBER_SOCIO_DEMO', payload: answer});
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
    // A missing list reads as empty, and a notification that can't be used is dropped without
    // losing the others.
    const answer = await api.get(
      'members/notifications',
      {...params},
      {notifications: list(notification())([])},
    );
    // The params go along so that a reducer can tell which notifications were asked for, such as
    // `all` or only the unread.
    return dispatch({type: 'FETCH_NOTIFICATIONS_LIST', payload: {...params, ...answer}});
  };

/** The current time, in the service's format. */
const now = () => dayjs().format('YYYY-MM-DD HH:mm:ss');

/** Marks all notifications as read, which the service does with those that it answers with. */
export const doMarkAllNotificationsAsRead =
  (params: NotificationParams = {}): Request<'MARK_ALL_NOTIFICATIONS_AS_READ'> =>
  async dispatch => {
    // Dispatched before the request, so that the app shows them as read at once. `seen` is the
    // device's own time, like "2026-03-12 09:05:00".
    const done = dispatch({type: 'MARK_ALL_NOTIFICATIONS_AS_READ', payload: {...params, seen: now()}});
    // `auto_mark` comes after the params and so can't be overridden by them. It is awaited so that
    // a failure reaches the caller.
    await api.mark('members/notifications', {...params, auto_mark: true});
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
    // The notification goes from the state first; the result is held in `done` and returned once
    // the service has answered.
    const done = dispatch({type: 'DELETE_NOTIFICATION', payload: {notificationId}});
    await api.remove('members/notification', {id: notificationId});
    return done;
  };

// Statistics

export const doFetchMemberStats =
  ({userId}: {userId: number}): Request<'FETCH_MEMBER_STATS'> =>
  async dispatch => {
    // The statistics are the whole answer and not a named part of it, so `memberStats` is passed
    // as it is and the result is put under its own key in the payload.
    const answer = await api.get('members/stats', {id: userId}, memberStats);
    return dispatch({type: 'FETCH_MEMBER_STATS', payload: {userId, memberStats: answer}});
  };

/** Fetches a year's statistics of a member: the signed-in one when none is named. */
export const doFetchMemberYearStats =
  ({memberId, year}: {memberId?: number; year: number}): Request<'FETCH_MEMBER_YEAR_STATS'> =>
  async dispatch => {
    // Without a `memberId` the query has no id. The payload then has none either, so a reducer has
    // to take `me` from the action to know whose year it is.
    const answer = await api.get('members/year', {id: memberId, year}, {stats: needed(yearStats())});
    return dispatch({type: 'FETCH_MEMBER_YEAR_STATS', payload: {memberId, year, ...answer}});
  };
