import {type ById, pluckIds, withRecords} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {TimelineEvent} from '../timelines/types';
import {isAnswerTo} from './selectors';
import {type Target, targets} from './targets';
import type {Comment, Thread} from './types';

type Comments = ById<Comment>;

/** The answer tells whether the member follows the thread. That is saved with each of its comments. */
const addThread = (state: Comments, {comments: page, is_subscribed = false}: Thread) =>
  withRecords(
    state,
    page.map((comment): Comment => ({...comment, is_subscribed})),
  );
const addComment = (state: Comments, {comment}: {comment: Comment}) => withRecords(state, [comment]);
/** The parent of an answer counts it. */
function withAnswer(state: Comments, reply: Comment, change: 1 | -1): Comments {
  const parent = reply.in_reply_to && Object.values(state).find(each => isAnswerTo(each, reply));
  return parent ? {...state, [parent.id]: {...parent, replies: parent.replies + change}} : state;
}
const addWritten = (state: Comments, {comment, edit_id}: {comment: Comment; edit_id?: number}) =>
  edit_id ? addComment(state, {comment}) : withAnswer(addComment(state, {comment}), comment, 1);
const addFirstOfEvents = (state: Comments, payload: {events: TimelineEvent[]}) =>
  withRecords(
    state,
    payload.events.flatMap(event => event.first_comments),
  );

export const comments = slice<Comments>(EMPTY, {
  FETCH_SHOW_COMMENTS: addThread,
  FETCH_EPISODE_COMMENTS: addThread,
  FETCH_MOVIE_COMMENTS: addThread,
  FETCH_MEMBER_COMMENTS: addThread,
  FETCH_POLL_COMMENTS: addThread,
  FETCH_EVENT_COMMENTS: addThread,
  FETCH_ARTICLE_COMMENTS: addThread,
  FETCH_REPLIES: addThread,

  FETCH_COMMENT: addComment,
  COMMENT_SHOW: addWritten,
  COMMENT_EPISODE: addWritten,
  COMMENT_MOVIE: addWritten,
  COMMENT_MEMBER: addWritten,
  COMMENT_POLL: addWritten,
  COMMENT_EVENT: addWritten,
  COMMENT_ARTICLE: addWritten,
  ADD_COMMENT_VOTE: addComment,
  REMOVE_COMMENT_VOTE: addComment,
  EDIT_COMMENT_LOCALE: addComment,
  REMOVE_COMMENT: (state, {commentId}) => {
    const {[commentId]: removed, ...others} = state;
    return removed ? withAnswer(others, removed, -1) : state;
  },

  FETCH_FEED_TIMELINE: addFirstOfEvents,
  FETCH_FRIENDS_TIMELINE: addFirstOfEvents,
  FETCH_MEMBER_TIMELINE: addFirstOfEvents,
  FETCH_SHOW_TIMELINE: addFirstOfEvents,
  FETCH_TIMELINE_EVENT: (state, {event}) => withRecords(state, event.first_comments),
});

type Lists = ById<number[]>;
type Payload = Record<string, unknown> & {comments: Comment[]; comment: Comment};

/**
 * The ids of each target's comments. Pages are added until the list is cleared. Replies have a screen of their own,
 * unless the target's comments are shown as one conversation.
 */
function listsOf(target: Target, {withReplies = false} = {}) {
  const idOf = (payload: Payload) => payload[targets[target].id] as number | undefined;
  const add = (state: Lists, id: number | undefined, list: Comment[]) =>
    id === undefined ? state : {...state, [id]: [...new Set([...(state[id] ?? []), ...pluckIds(list)])]};

  return slice<Lists>(EMPTY, {
    [`FETCH_${target}_COMMENTS`]: (state: Lists, payload: Payload) =>
      add(state, idOf(payload), payload.comments),
    [`COMMENT_${target}`]: (state: Lists, payload: Payload) =>
      payload.comment.in_reply_to && !withReplies ? state : add(state, idOf(payload), [payload.comment]),
    [`CLEAR_${target}_COMMENTS`]: (state: Lists, payload: Payload) => ({
      ...state,
      [idOf(payload) as number]: [],
    }),
  });
}

export const commentsShows = listsOf('SHOW');
export const commentsEpisodes = listsOf('EPISODE');
export const commentsMovies = listsOf('MOVIE');
export const commentsMembers = listsOf('MEMBER');
export const commentsPolls = listsOf('POLL', {withReplies: true});
export const commentsEvents = listsOf('EVENT', {withReplies: true});
export const commentsArticles = listsOf('ARTICLE', {withReplies: true});
