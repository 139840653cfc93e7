import {api} from '../core/client';
import {dispatchFor, startOver} from '../core/late';
import type {Request} from '../core/request';
import {list, needed} from '../core/schema';
import {user} from '../core/session';
import {event} from './schema';
import type {Deed} from './types';

interface EventParams {
  nbpp?: number;
  /** The kinds that are wanted, joined with ",". */
  types?: string;
}
const wanted = {events: needed(list(event())())};

export const doFetchEvent =
  ({eventId}: {eventId: number}): Request<'FETCH_TIMELINE_EVENT'> =>
  async dispatch => {
    const answer = await api.get('timeline/event', {id: eventId}, {event: needed(event())});
    return dispatch({type: 'FETCH_TIMELINE_EVENT', payload: {eventId, ...answer}});
  };

/** Finds the event of what the signed-in member did lately. It joins no list. */
export const doFindOwnEvent =
  ({type, element_id}: Deed): Request<'FIND_OWN_EVENT'> =>
  async dispatch => {
    const {events} = await api.get('timeline/member', {id: user.userId, nbpp: 50, types: type}, wanted);
    const found = events.find(({ref, ref_id}) => String(ref || ref_id) === String(element_id));
    return dispatch({type: 'FIND_OWN_EVENT', payload: {event: found}});
  };

/** Fetches a page of the feed. The first one takes its place. */
export const doFetchFeedTimeline =
  (params: EventParams & {page?: number} = {}): Request<'FETCH_FEED_TIMELINE'> =>
  async dispatch => {
    // Pages that are still on their way don't fit a list that begins anew.
    if ((params.page ?? 1) === 1) startOver('timelinesFeed');
    const keep = dispatchFor('timelinesFeed', dispatch);
    const answer = await api.get('timeline/feed', {nbpp: 20, page: 1, ...params}, wanted);
    return keep({type: 'FETCH_FEED_TIMELINE', payload: {...params, ...answer}});
  };

/** For screens to come: none asks for it yet. */
export const doFetchFriendsTimeline =
  (params: EventParams & {self?: boolean} = {}): Request<'FETCH_FRIENDS_TIMELINE'> =>
  async dispatch => {
    const answer = await api.get('timeline/friends', {nbpp: 20, self: false, ...params}, wanted);
    return dispatch({type: 'FETCH_FRIENDS_TIMELINE', payload: {...params, ...answer}});
  };

/** Fetches what a member did. Further pages name the last event shown as `since_id`. */
export const doFetchMemberTimeline =
  ({
    memberId = user.userId ?? undefined,
    ...rest
  }: EventParams & {memberId?: number; since_id?: number} = {}): Request<'FETCH_MEMBER_TIMELINE'> =>
  async dispatch => {
    const answer = await api.get('timeline/member', {id: memberId, nbpp: 20, ...rest}, wanted);
    return dispatch({type: 'FETCH_MEMBER_TIMELINE', payload: {...rest, memberId, ...answer}});
  };

/** For screens to come: none asks for it yet. */
export const doFetchShowTimeline =
  ({showId, ...rest}: EventParams & {showId: number; since_id?: number}): Request<'FETCH_SHOW_TIMELINE'> =>
  async dispatch => {
    const answer = await api.get('timeline/show', {id: showId, nbpp: 20, ...rest}, wanted);
    return dispatch({type: 'FETCH_SHOW_TIMELINE', payload: {...rest, showId, ...answer}});
  };
