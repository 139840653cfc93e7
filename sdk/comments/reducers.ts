/*
 * Keeps the known comments in one table by id, whichever request brought them. Reads, edits and
 * votes put in the record that came with the action; adding and removing a comment also adjust the
 * reply count of its parent, if that is in the table.
 */
import {type ById, withRecords} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {TimelineEvent} from '../timelines/types';
import {isAnswerTo} from './selectors';
import type {Comment} from './types';

type Comments = ById<Comment>;

const addComments = (state: Comments, payload: {comments: Comment[]}) => withRecords(state, payload.comments);
const addComment = (state: Comments, {comment}: {comment: Comment}) => withRecords(state, [comment]);
/** The parent of an answer counts it. */
function withAnswer(state: Comments, reply: Comment, change: 1 | -1): Comments {
  // The parent is named by its number within the target, not by its key here, so the table is
  // searched. With 2 replies it goes to 3 or 1.
  const parent = reply.in_reply_to && Object.values(state).find(each => isAnswerTo(each, reply));
  return parent ? {...state, [parent.id]: {...parent, replies: parent.replies + change}} : state;
}
const addFirstOfEvents = (state: Comments, payload: {events: TimelineEvent[]}) =>
  withRecords(
    state,
    payload.events.flatMap(event => event.first_comments),
  );

export const comments = slice<Comments>(EMPTY, {
  FETCH_COMMENTS: addComments,
  FETCH_REPLIES: addComments,

  FETCH_COMMENT: addComment,
  ADD_COMMENT: (state, {comment}) => withAnswer(addComment(state, {comment}), comment, 1),
  EDIT_COMMENT: addComment,
  ADD_COMMENT_VOTE: addComment,
  REMOVE_COMMENT_VOTE: addComment,
  EDIT_COMMENT_LOCALE: addComment,
  REMOVE_COMMENT: (state, {commentId}) => {
    const {[commentId]: removed, ...others} = state;
    // A second removal of the same id finds nothing and returns the state itself, so the parent's
    // count drops only once.
    return removed ? withAnswer(others, removed, -1) : state;
  },

  FETCH_FEED_TIMELINE: addFirstOfEvents,
  FETCH_FRIENDS_TIMELINE: addFirstOfEvents,
  FETCH_MEMBER_TIMELINE: addFirstOfEvents,
  FETCH_SHOW_TIMELINE: addFirstOfEvents,
  FETCH_TIMELINE_EVENT: (state, {event}) => withRecords(state, event.first_comments),
});
