import {api, type Query} from '../core/client';
import {dispatchFor, startOver} from '../core/late';
import type {Request, SdkAction} from '../core/request';
import {needed} from '../core/schema';
import {comment, thread} from './schema';
import {getComment} from './selectors';
import {type IdOf, type Target, targets} from './targets';
import type {CommentTarget} from './types';

const one = {comment: needed(comment())};

// Reading

interface CommentParams {
  /** How many. */
  nbpp?: number;
  order?: 'asc' | 'desc';
  /** 0 for those alone that answer nobody. */
  replies?: 0 | 1;
  /** The last comment of the page before. */
  since_id?: number;
}

const fetchOf =
  <T extends Target>(target: T) =>
  (params: IdOf<T> & CommentParams): Request<`FETCH_${T}_COMMENTS`> =>
  async dispatch => {
    const {id, type} = targets[target];
    const {[id]: ref, ...page} = params as Query;
    const keep = dispatchFor(`comments of ${type} ${ref}`, dispatch);
    const query = {id: ref, order: 'asc', replies: 1, ...page, type};
    const answer = await api.get('comments/comments', query, thread);
    return keep({
      type: `FETCH_${target}_COMMENTS`,
      payload: {...params, ...answer},
    } as SdkAction<`FETCH_${T}_COMMENTS`>);
  };

export const doFetchShowComments = fetchOf('SHOW');
export const doFetchEpisodeComments = fetchOf('EPISODE');
export const doFetchMovieComments = fetchOf('MOVIE');
export const doFetchMemberComments = fetchOf('MEMBER');
export const doFetchPollComments = fetchOf('POLL');
export const doFetchEventComments = fetchOf('EVENT');
export const doFetchArticleComments = fetchOf('ARTICLE');

const clearOf =
  <T extends Exclude<Target, 'EVENT'>>(target: T) =>
  (params: IdOf<T>): Request<`CLEAR_${T}_COMMENTS`> =>
  dispatch => {
    const {id, type} = targets[target];
    startOver(`comments of ${type} ${(params as Query)[id]}`);
    return dispatch({type: `CLEAR_${target}_COMMENTS`, payload: params} as SdkAction<`CLEAR_${T}_COMMENTS`>);
  };

export const doClearShowComments = clearOf('SHOW');
export const doClearEpisodeComments = clearOf('EPISODE');
export const doClearMovieComments = clearOf('MOVIE');
export const doClearMemberComments = clearOf('MEMBER');
export const doClearPollComments = clearOf('POLL');
export const doClearArticleComments = clearOf('ARTICLE');

export const doFetchComment =
  ({commentId}: {commentId: number}): Request<'FETCH_COMMENT'> =>
  async dispatch => {
    const answer = await api.get('comments/comment', {id: commentId}, one);
    return dispatch({type: 'FETCH_COMMENT', payload: {commentId, ...answer}});
  };

export const doFetchReplies =
  ({commentId, ...rest}: {commentId: number} & CommentParams): Request<'FETCH_REPLIES'> =>
  async dispatch => {
    const query = {order: 'asc', ...rest, id: commentId};
    const answer = await api.get('comments/replies', query, {comments: thread.comments});
    return dispatch({type: 'FETCH_REPLIES', payload: {...rest, commentId, ...answer}});
  };

// A reply has the `inner_id` of its parent; an edit has the comment's id and no target.

interface Draft {
  text: string;
  in_reply_to?: number;
  edit_id?: number;
}

const commentOn =
  <T extends Target>(target: T, {textInBody = false} = {}) =>
  (params: Partial<IdOf<T>> & Draft): Request<`COMMENT_${T}`> =>
  async dispatch => {
    const {id, type} = targets[target];
    const {[id]: ref, text, ...rest} = params as Query;
    const query = {...rest, id: ref, type};
    const answer = textInBody
      ? await api.post('comments/comment', query, one, {text})
      : await api.post('comments/comment', {...query, text}, one);
    return dispatch({
      type: `COMMENT_${target}`,
      payload: {...params, ...answer},
    } as SdkAction<`COMMENT_${T}`>);
  };

export const doCommentShow = commentOn('SHOW');
export const doCommentEpisode = commentOn('EPISODE');
export const doCommentMovie = commentOn('MOVIE');
export const doCommentMember = commentOn('MEMBER');
export const doCommentPoll = commentOn('POLL');
export const doCommentEvent = commentOn('EVENT');
export const doCommentArticle = commentOn('ARTICLE');

export const doCommentShowPost = commentOn('SHOW', {textInBody: true});
export const doCommentEpisodePost = commentOn('EPISODE', {textInBody: true});
export const doCommentMoviePost = commentOn('MOVIE', {textInBody: true});
export const doCommentMemberPost = commentOn('MEMBER', {textInBody: true});
export const doCommentPollPost = commentOn('POLL', {textInBody: true});
export const doCommentEventPost = commentOn('EVENT', {textInBody: true});
export const doCommentArticlePost = commentOn('ARTICLE', {textInBody: true});

/**
 * Comments on the member's own latest event of a kind, whose id the app doesn't know: `type` is the kind, and
 * `element_id` what was marked.
 */
export const doCommentSpecificEvent =
  ({text, ...rest}: {text: string; type: string; element_id: number | string}): Request<'COMMENT_EVENT'> =>
  async dispatch => {
    const answer = await api.post('comments/comment_event', {...rest, text}, one);
    const eventId = answer.comment.ref_id;
    return dispatch({type: 'COMMENT_EVENT', payload: {...rest, text, eventId, ...answer}});
  };

export const doRemoveComment =
  ({commentId}: {commentId: number}): Request<'REMOVE_COMMENT'> =>
  async (dispatch, getState) => {
    await api.remove('comments/comment', {id: commentId});
    const comment = getComment(getState(), {commentId});
    return dispatch({type: 'REMOVE_COMMENT', payload: {commentId, comment}});
  };

export const doEditCommentLocale =
  ({commentId, locale}: {commentId: number; locale: string}): Request<'EDIT_COMMENT_LOCALE'> =>
  async dispatch => {
    const answer = await api.post('comments/locale', {id: commentId, locale}, one);
    return dispatch({type: 'EDIT_COMMENT_LOCALE', payload: {commentId, locale, ...answer}});
  };

export const doAddVote =
  ({commentId, type}: {commentId: number; type: string}): Request<'ADD_COMMENT_VOTE'> =>
  async dispatch => {
    const answer = await api.post('comments/thumb', {id: commentId, type}, one);
    return dispatch({type: 'ADD_COMMENT_VOTE', payload: {commentId, type, ...answer}});
  };

export const doRemoveVote =
  ({commentId}: {commentId: number}): Request<'REMOVE_COMMENT_VOTE'> =>
  async dispatch => {
    const answer = await api.remove('comments/thumb', {id: commentId}, one);
    return dispatch({type: 'REMOVE_COMMENT_VOTE', payload: {commentId, ...answer}});
  };

// The thread of a target: following its new comments, letting members write or not

interface ThreadOf {
  /** Of the target. */
  id: number;
  type: CommentTarget;
}

export const doAddCommentSubscription =
  ({id, type}: ThreadOf): Request<'ADD_COMMENT_SUBSCRIPTION'> =>
  async dispatch => {
    await api.post('comments/subscription', {id, type});
    return dispatch({type: 'ADD_COMMENT_SUBSCRIPTION', payload: {id, type}});
  };

export const doRemoveCommentSubscription =
  ({id, type}: ThreadOf): Request<'REMOVE_COMMENT_SUBSCRIPTION'> =>
  async dispatch => {
    await api.remove('comments/subscription', {id, type});
    return dispatch({type: 'REMOVE_COMMENT_SUBSCRIPTION', payload: {id, type}});
  };

export const doOpenComments =
  ({id, type}: ThreadOf): Request<'OPEN_COMMENTS'> =>
  async dispatch => {
    await api.post('comments/open', {id, type});
    return dispatch({type: 'OPEN_COMMENTS', payload: {id, type}});
  };

export const doCloseComments =
  ({id, type}: ThreadOf): Request<'CLOSE_COMMENTS'> =>
  async dispatch => {
    await api.post('comments/close', {id, type});
    return dispatch({type: 'CLOSE_COMMENTS', payload: {id, type}});
  };
