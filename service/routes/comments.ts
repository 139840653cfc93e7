import type {CommentTarget} from '#/sdk/comments/types';
import type {EventType} from '#/sdk/timelines/types';
import {found, numberIn, selfOf, sliceOf, textIn, viewerOf} from '../lookup';
import {commentRecord} from '../records/comments';
import {type Call, Refusal, type Routes} from '../route';
import {type Account, refOf, type StoredComment, type Thread} from '../world';
import {becomesEvent, removeComment, threadOf, writeComment} from '../world/comments';
import {addEvent, hasDone, lastEvent} from '../world/marks';
import {notifyOfComment} from '../world/notices';

export const comments: Routes = {
  'GET comments/comments': call => {
    const {world, query} = call;
    const {ref, thread} = threadIn(call);
    const listed = inOrder(
      call,
      thread.comments.filter(({in_reply_to}) => query.replies !== '0' || in_reply_to === undefined),
    );
    return {
      comments: listed.map(comment => commentRecord(world, comment)),
      total: thread.comments.length,
      is_subscribed: viewerOf(call)?.threads.has(ref) ?? false,
      ...(thread.isClosed && {status: 'closed'}),
    };
  },
  'GET comments/comment': call => ({comment: commentRecord(call.world, commentIn(call))}),
  'GET comments/replies': call => {
    const {world} = call;
    const {type, ref_id, inner_id} = commentIn(call);
    const replies = threadOf(world, type, ref_id).comments.filter(
      ({in_reply_to}) => in_reply_to === inner_id,
    );
    return {
      total: replies.length,
      comments: inOrder(call, replies).map(reply => commentRecord(world, reply)),
    };
  },

  /** An edit names the comment and no target. */
  'POST comments/comment': call => {
    const {world, query} = call;
    const member = selfOf(call);
    const text = commentTextIn(call);
    if (query.edit_id) {
      const comment = ownComment(member, found(world.comments, query.edit_id));
      comment.text = text;
      return {comment: commentRecord(world, comment)};
    }
    const {type, refId, thread} = threadIn(call);
    if (thread.isClosed) throw new Refusal(4200, 'The comments are closed.');
    const inReplyTo = query.in_reply_to ? Number(query.in_reply_to) : undefined;
    const comment = writeComment(world, member, {type, refId, text, inReplyTo});
    if (becomesEvent(type)) addEvent(world, member, 'comment', refId, {data: {type, id: refId}});
    notifyOfComment(world, member, comment);
    return {comment: commentRecord(world, comment)};
  },
  /** Comments on the member's own latest event of this kind. Nobody has one of what they haven't done. */
  'POST comments/comment_event': call => {
    const {world, query} = call;
    const member = selfOf(call);
    const text = commentTextIn(call);
    const [refId, season] = (query.element_id ?? '').split('.').map(Number);
    const ref = season === undefined ? undefined : query.element_id;
    const kind = query.type as EventType;
    const known = lastEvent(world, member, kind, refId ?? 0, ref);
    if (!known && !hasDone(world, member, kind, refId ?? 0, ref)) {
      throw new Refusal(4001, 'There is no such event.');
    }
    const event = known ?? addEvent(world, member, kind, refId ?? 0, {ref});
    const comment = writeComment(world, member, {type: 'event', refId: event.id, text});
    return {comment: commentRecord(world, comment)};
  },
  'DELETE comments/comment': call => {
    removeComment(call.world, ownComment(selfOf(call), commentIn(call)));
    return {};
  },

  'POST comments/subscription': call => {
    selfOf(call).threads.add(threadIn(call).ref);
    return {};
  },
  'DELETE comments/subscription': call => {
    selfOf(call).threads.delete(threadIn(call).ref);
    return {};
  },

  // For administrators

  'POST comments/open': call => closed(call, false),
  'POST comments/close': call => closed(call, true),

  // Taken, but shown nowhere

  'POST comments/thumb': call => ({comment: commentRecord(call.world, commentIn(call))}),
  'DELETE comments/thumb': call => ({comment: commentRecord(call.world, commentIn(call))}),
  'POST comments/locale': call => ({comment: commentRecord(call.world, commentIn(call))}),
};

interface Target {
  type: CommentTarget;
  refId: number;
  ref: string;
  thread: Thread;
}

function threadIn({world, ids, query}: Call): Target {
  const type = query.type as CommentTarget;
  const [refId = 0] = ids;
  return {type, refId, ref: refOf(type, refId), thread: threadOf(world, type, refId)};
}

const commentIn = ({world, ids}: Call): StoredComment => found(world.comments, ids[0]);

function commentTextIn(call: Call): string {
  const text = textIn(call, 'text');
  if (!text) throw new Refusal(1004, 'Missing parameter: text.');
  return text;
}

function ownComment({id, isAdmin}: Account, comment: StoredComment): StoredComment {
  if (comment.memberId !== id && !isAdmin) throw new Refusal(4003, 'This comment is somebody else’s.');
  return comment;
}

/** Pages begin after `since_id`, which may have been deleted. */
function inOrder({query}: Call, comments: StoredComment[]): StoredComment[] {
  const since = numberIn(query.since_id, 0);
  const isLatestFirst = query.order === 'desc';
  const left = comments.filter(({id}) => since === 0 || (isLatestFirst ? id < since : id > since));
  if (isLatestFirst) left.reverse();
  return sliceOf(left, 0, numberIn(query.nbpp, left.length));
}

function closed(call: Call, isClosed: boolean) {
  if (!selfOf(call).isAdmin) throw new Refusal(4003, 'Only administrators may do this.');
  threadIn(call).thread.isClosed = isClosed;
  return {};
}
