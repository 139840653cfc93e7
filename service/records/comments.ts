/*
 * Converts a stored comment into the record that the app reads, adding what its author and its
 * thread know.
 */
import type {Comment} from '#/sdk/comments/types';
import {refOf, type StoredComment, type World} from '../world';
import {threadOf} from '../world/comments';
import {dateTimeOf} from '../world/time';

export function commentRecord(world: World, {memberId, at, ...comment}: StoredComment): Comment {
  const author = world.members.get(memberId);
  // The author's own rating of the subject, left out if there is none or it is 0.
  const note = author?.ratings.get(refOf(comment.type, comment.ref_id));
  const {comments} = threadOf(world, comment.type, comment.ref_id);
  return {
    ...comment,
    user_id: memberId,
    login: author?.login ?? '*gone',
    date: dateTimeOf(at),
    replies: comments.filter(({in_reply_to}) => in_reply_to === comment.inner_id).length,
    ...(note && {user_note: note}),
  };
}
