import {capitalize} from '#/app/services/format';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import type {Comment, CommentTarget, Thread} from '#/sdk/comments/types';
import type {SdkAction} from '#/sdk/core/request';

/** What members comment on. */
export interface Target {
  kind: Exclude<CommentTarget, 'sondage'> | 'poll';
  id: number;
}

/** The service's name for a kind of target. */
export const typeOf = (kind: Target['kind']): CommentTarget => (kind === 'poll' ? 'sondage' : kind);

export const targetOf = ({type, ref_id}: Comment): Target => ({
  kind: type === 'sondage' ? 'poll' : type,
  id: Number(ref_id),
});

interface Page {
  order: 'asc' | 'desc';
  /** How many. */
  nbpp: number;
  since_id?: number;
  replies?: 0;
}
type Ask<Params, Payload> = (params: Params) => Promise<{payload: Payload} | undefined>;
type Name = Capitalize<Target['kind']>;

/**
 * Fetches a page of comments. The service's client has an operation for each kind, with a parameter of its own for the
 * id.
 */
export const fetchComments = async ({kind, id}: Target, page: Page): Promise<Thread | undefined> => {
  const fetch = handle('comments')[`doFetch${capitalize(kind) as Name}Comments`] as Ask<object, Thread>;
  return (await fetch({[`${kind}Id`]: id, ...page}))?.payload;
};

/** Sends a comment. A new one has a target, and perhaps one that it answers; a changed one has its own id. */
export const postComment = (
  {kind, id}: Target,
  {text, in_reply_to, edit_id}: {text: string; in_reply_to?: number; edit_id?: number},
) => {
  const post = handle('comments')[`doComment${capitalize(kind) as Name}`] as Ask<object, unknown>;
  return post(edit_id ? {text, edit_id} : {text, in_reply_to, [`${kind}Id`]: id});
};

/** Whether a comment has arrived, though its answer was lost. Then it is taken in like any other. */
export async function findLost({kind, id}: Target, text: string): Promise<boolean> {
  const {comments: known, me} = AppStore.getState();
  const latest = await fetchComments({kind, id}, {order: 'desc', nbpp: 5});
  const comment = latest?.comments.find(
    each => !known[each.id] && each.user_id === me && each.text === text.trim(),
  );
  const payload = {[`${kind}Id`]: id, text, comment};
  if (comment) await AppStore.dispatch({type: commentAction(kind), payload} as CommentAction);
  return comment !== undefined;
}

type CommentAction = SdkAction<`COMMENT_${Uppercase<Target['kind']>}`>;
export const commentAction = (kind: Target['kind']) =>
  `COMMENT_${kind.toUpperCase()}` as CommentAction['type'];
