import {api} from '../core/client';
import {isRefusal} from '../core/errors';
import type {Request} from '../core/request';
import {needed} from '../core/schema';
import type {Deed} from '../timelines/types';
import {comment, thread} from './schema';
import {getComment} from './selectors';
import {type Target, typeOf} from './targets';

const one = {comment: needed(comment())};

// Reading

export interface CommentParams {
  /** How many. */
  nbpp?: number;
  order?: 'asc' | 'desc';
  /** 0 for those alone that answer nobody. */
  replies?: 0 | 1;
  /** The last comment of the page before. */
  since_id?: number;
}

export const doFetchComments =
  ({kind, id, ...page}: Target & CommentParams): Request<'FETCH_COMMENTS'> =>
  async dispatch => {
    const query = {id, order: 'asc', replies: 1, ...page, type: typeOf(kind)};
    const answer = await api.get('comments/comments', query, thread);
    return dispatch({type: 'FETCH_COMMENTS', payload: {kind, id, ...answer}});
  };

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

// Writing

interface Draft extends Target {
  text: string;
  /** The `inner_id` of the comment that it answers. */
  in_reply_to?: number;
}

export const doAddComment =
  ({kind, id, in_reply_to, text}: Draft): Request<'ADD_COMMENT'> =>
  async dispatch => {
    const answer = await api.post('comments/comment', {in_reply_to, id, type: typeOf(kind), text}, one);
    return dispatch({type: 'ADD_COMMENT', payload: {kind, id, ...answer}});
  };

/** Changes the text of a comment on something of that kind. */
export const doEditComment =
  ({kind, commentId, text}: Pick<Draft, 'kind' | 'text'> & {commentId: number}): Request<'EDIT_COMMENT'> =>
  async dispatch => {
    const answer = await api.post('comments/comment', {edit_id: commentId, type: typeOf(kind), text}, one);
    return dispatch({type: 'EDIT_COMMENT', payload: {commentId, ...answer}});
  };

/** Comments on what the member did last of a kind with a title. */
export const doCommentSpecificEvent =
  ({text, ...deed}: Deed & {text: string}): Request<'ADD_COMMENT'> =>
  async dispatch => {
    const answer = await api.post('comments/comment_event', {...deed, text}, one);
    return dispatch({type: 'ADD_COMMENT', payload: {kind: 'event', id: answer.comment.ref_id, ...answer}});
  };

const isGone = (commentId: number): Promise<boolean> =>
  api.get('comments/comment', {id: commentId}).then(() => false, isRefusal);

/** One that is gone already counts as removed: the answer to an earlier try may have been lost. */
export const doRemoveComment =
  ({commentId}: {commentId: number}): Request<'REMOVE_COMMENT'> =>
  async (dispatch, getState) => {
    await api.remove('comments/comment', {id: commentId}).catch(async error => {
      if (!isRefusal(error) || !(await isGone(commentId))) throw error;
    });
    const comment = getComment(getState(), {commentId});
    return dispatch({type: 'REMOVE_COMMENT', payload: {commentId, comment}});
  };

/** For screens to come: none asks for it yet. */
export const doEditCommentLocale =
  ({commentId, locale}: {commentId: number; locale: string}): Request<'EDIT_COMMENT_LOCALE'> =>
  async dispatch => {
    const answer = await api.post('comments/locale', {id: commentId, locale}, one);
    return dispatch({type: 'EDIT_COMMENT_LOCALE', payload: {commentId, locale, ...answer}});
  };

/** For screens to come: none asks for it yet. */
export const doAddVote =
  ({commentId, type}: {commentId: number; type: string}): Request<'ADD_COMMENT_VOTE'> =>
  async dispatch => {
    const answer = await api.post('comments/thumb', {id: commentId, type}, one);
    return dispatch({type: 'ADD_COMMENT_VOTE', payload: {commentId, type, ...answer}});
  };

/** For screens to come: none asks for it yet. */
export const doRemoveVote =
  ({commentId}: {commentId: number}): Request<'REMOVE_COMMENT_VOTE'> =>
  async dispatch => {
    const answer = await api.remove('comments/thumb', {id: commentId}, one);
    return dispatch({type: 'REMOVE_COMMENT_VOTE', payload: {commentId, ...answer}});
  };

// The thread of a target: following its new comments, letting members write or not

export const doAddCommentSubscription =
  ({kind, id}: Target): Request<'ADD_COMMENT_SUBSCRIPTION'> =>
  async dispatch => {
    await api.post('comments/subscription', {id, type: typeOf(kind)});
    return dispatch({type: 'ADD_COMMENT_SUBSCRIPTION', payload: {kind, id}});
  };

export const doRemoveCommentSubscription =
  ({kind, id}: Target): Request<'REMOVE_COMMENT_SUBSCRIPTION'> =>
  async dispatch => {
    await api.remove('comments/subscription', {id, type: typeOf(kind)});
    return dispatch({type: 'REMOVE_COMMENT_SUBSCRIPTION', payload: {kind, id}});
  };

/** For screens to come: none asks for it yet. */
export const doOpenComments =
  ({kind, id}: Target): Request<'OPEN_COMMENTS'> =>
  async dispatch => {
    await api.post('comments/open', {id, type: typeOf(kind)});
    return dispatch({type: 'OPEN_COMMENTS', payload: {kind, id}});
  };

/** For screens to come: none asks for it yet. */
export const doCloseComments =
  ({kind, id}: Target): Request<'CLOSE_COMMENTS'> =>
  async dispatch => {
    await api.post('comments/close', {id, type: typeOf(kind)});
    return dispatch({type: 'CLOSE_COMMENTS', payload: {kind, id}});
  };
