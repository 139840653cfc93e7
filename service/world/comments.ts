/*
 * Writes and removes comments, which are kept twice: in the thread of what they are about, and by
 * id in the world. Both places have to change together. A comment has an id unique in the world
 * and an `inner_id` that counts within its thread.
 */
import type {CommentTarget} from '#/sdk/comments/types';
import {type Account, refOf, type StoredComment, type Thread, type World} from './types';

interface Draft {
  type: CommentTarget;
  refId: number;
  text: string;
  /** The `inner_id` of what it answers. */
  inReplyTo?: number;
  at?: number;
}

/** Whether a comment becomes an event: one on an event, a poll or an article doesn't. */
export const becomesEvent = (type: CommentTarget): boolean =>
  ['show', 'episode', 'movie', 'member'].includes(type);

export function writeComment(world: World, {id: memberId}: Account, draft: Draft): StoredComment {
  const {type, refId, text, inReplyTo, at = world.now()} = draft;
  const thread = threadOf(world, type, refId);
  world.lastCommentId += 1;
  // The `inner_id` follows that of the thread's last comment, so the list must stay in order; an
  // empty thread starts at 1.
  const comment: StoredComment = {
    id: world.lastCommentId,
    inner_id: (thread.comments.at(-1)?.inner_id ?? 0) + 1,
    ref_id: refId,
    type,
    text,
    memberId,
    at,
    ...(inReplyTo !== undefined && {in_reply_to: inReplyTo}),
  };
  thread.comments.push(comment);
  world.comments.set(comment.id, comment);
  return comment;
}

/** Removes a comment, and what answered it. */
export function removeComment(world: World, {type, ref_id, inner_id}: StoredComment): void {
  const thread = threadOf(world, type, ref_id);
  const isKept = (each: StoredComment) => each.inner_id !== inner_id && each.in_reply_to !== inner_id;
  // The ids are read from the thread before it is filtered, as they couldn't be found there
  // afterwards.
  for (const {id} of thread.comments.filter(each => !isKept(each))) world.comments.delete(id);
  thread.comments = thread.comments.filter(isKept);
}

export function threadOf(world: World, type: CommentTarget, refId: number): Thread {
  const ref = refOf(type, refId);
  const thread = world.threads.get(ref) ?? {comments: [], isClosed: false};
  // Stored even when just created, so that later additions to the thread aren't lost.
  world.threads.set(ref, thread);
  return thread;
}
