/*
 * Reads single comments and their sorted replies from the state. Filtered and sorted lists are
 * remembered, so callers get the same array until the replies themselves change.
 */
import {createSelector, weakMapMemoize} from 'reselect';
import {entry, type Id, isSameList} from '../core/select';
import type {SdkState} from '../registry';
import type {Comment} from './types';

type Order = 'asc' | 'desc';

/**
 * Sorts a copy, since `sort` would reorder the remembered list itself.
 */
const sorted = weakMapMemoize((comments: readonly Comment[], order: Order): readonly Comment[] =>
  [...comments].sort((one, other) => (order === 'desc' ? other.id - one.id : one.id - other.id)),
);

export const getComment = (state: SdkState, {commentId}: {commentId: Id}) => entry(state.comments, commentId);

/**
 * All three must match: comment 3 of show 12 and comment 3 of episode 12 are different parents.
 */
export const isAnswerTo = (comment: Comment, reply: Comment) =>
  reply.in_reply_to === comment.inner_id && reply.ref_id === comment.ref_id && reply.type === comment.type;

const repliesTo = createSelector(
  [(state: SdkState) => state.comments, getComment],
  (comments, comment) => comment && Object.values(comments).filter(reply => isAnswerTo(comment, reply)),
  {memoizeOptions: {resultEqualityCheck: isSameList}},
);

/**
 * Gives undefined both for an unknown comment and for one without replies.
 */
export function getReplies(state: SdkState, {order = 'asc', ...props}: {commentId: Id; order?: Order}) {
  const replies = repliesTo(state, props);
  return replies && replies.length > 0 ? sorted(replies, order) : undefined;
}
