import {getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {findDrafts, readDraft, useDrafts, writeDraft} from '#/app/services/drafts';
import {events} from '#/app/services/events';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {type Target, targetOf} from '#/sdk/comments/targets';
import type {Comment} from '#/sdk/comments/types';
import {coverSpoiler, readCovered} from './text';

/** Where a member writes: on a target, or in answer to one of its comments. */
export interface Field extends Target {
  /** The `inner_id` of that comment. */
  inReplyTo?: number;
}

/** The field of the page that shows a comment with its answers. */
export const answersTo = (comment: Comment): Field => ({
  ...targetOf(comment),
  inReplyTo: comment.inner_id,
});

interface Draft {
  text: string;
  isSpoiler: boolean;
  /** The comment that it changes. */
  edited?: Comment;
  /** What was being written when the change began, or came from elsewhere while this was sent. */
  interrupted?: Draft;
  /** On its way to the service. Until that has it, the draft stays. */
  isSending?: boolean;
  /** Sent without an answer. The service may have it all the same. */
  isTried?: boolean;
  /** Somebody has begun it from a comment, and expects the keyboard. */
  isCalled?: boolean;
}

const EMPTY: Draft = {text: '', isSpoiler: false};

const keyOf = ({kind, id, inReplyTo}: Field) => `comment ${kind} ${id} ${inReplyTo ?? ''}`;
const read = (field: Field): Draft => readDraft(keyOf(field), EMPTY);

let writtenAt = Number.NEGATIVE_INFINITY;

function put(field: Field, draft: Draft) {
  writtenAt = Date.now();
  const {isSending, isTried, isCalled: _, ...kept} = draft;
  const next = draft === EMPTY ? undefined : draft;
  // An app that ended while it was sent doesn't know what came of it.
  writeDraft(keyOf(field), next, next && {...kept, isTried: isTried || isSending});
}

/** What has lain for so long, in milliseconds, is no longer being written. */
const PAUSE = 60 * 60_000;

/** Whether the member is in the middle of a comment on something of this kind. */
export const isWritingTo = (kind: Target['kind']): boolean =>
  Math.abs(Date.now() - writtenAt) < PAUSE && findDrafts(`comment ${kind} `).length > 0;

export const useFieldDraft = (field: Field): Draft => useDrafts(() => read(field));

/** The new comment on its way. Doesn't change while the member types. */
export const useSentDraft = (field: Field): Draft | undefined =>
  useDrafts(() => {
    const draft = read(field);
    return draft.isSending && !draft.edited ? draft : undefined;
  });

/** Changes what the member writes, unless it is being sent: phones also report their own changes to a field. */
export function changeDraft(field: Field, changes: Partial<Draft>) {
  const current = read(field);
  if (!current.isSending) put(field, {...current, ...changes});
}

/** Ends a change, and goes on with what it interrupted. */
export const leaveDraft = (field: Field) => put(field, read(field).interrupted ?? EMPTY);

/** Leaves a field. One that is empty gives up what it was to change or cover. */
export function leaveField(field: Field) {
  if (read(field).text === '') leaveDraft(field);
}

const contentOf = ({text}: Pick<Comment, 'text'>): Pick<Draft, 'text' | 'isSpoiler'> => {
  const covered = readCovered(text);
  return {text: covered ?? text, isSpoiler: covered !== undefined};
};

/** The new comment of a field, also if the change of another stands there. */
const newIn = (draft: Draft): Draft => (draft.edited && draft.interrupted) ?? draft;

export function editComment(field: Field, comment: Comment) {
  const current = read(field);
  if (current.isSending) return;
  put(field, {...contentOf(comment), edited: comment, interrupted: newIn(current), isCalled: true});
}

/** Ends the change of a comment that is removed. */
export function dropEdit(field: Field, {id}: Comment) {
  if (read(field).edited?.id === id) leaveDraft(field);
}

/** Begins what the member writes with the name of the one who is answered. */
export function answerMember(field: Field, login: string) {
  const current = read(field);
  if (current.isSending) return;
  const draft = newIn(current);
  const start = `@${login} `;
  const text = draft.text.startsWith(start) ? draft.text : start + draft.text;
  put(field, {...draft, text, isCalled: true});
}

/**
 * Takes what was written elsewhere and couldn't be sent, to be sent from here. It follows what the field has already.
 */
export function keepUnsent(field: Field, text: string) {
  const unsent = contentOf({text});
  const join = (draft: Draft): Draft => ({
    ...draft,
    text: [draft.text, unsent.text].filter(Boolean).join('\n\n'),
    isSpoiler: draft.isSpoiler || unsent.isSpoiler,
    isTried: true,
  });
  const current = read(field);
  const isBusy = current.edited || current.isSending;
  put(field, isBusy ? {...current, interrupted: join(current.interrupted ?? EMPTY)} : join(current));
}

/** Whether a draft can be sent. A change must differ from what it changes. */
export function canSend({text, isSpoiler, edited, isSending}: Draft): boolean {
  if (text === '' || isSending) return false;
  const before = edited && contentOf(edited);
  return text !== before?.text || isSpoiler !== before.isSpoiler;
}

export async function sendDraft(field: Field) {
  const draft = read(field);
  if (!canSend(draft)) return;
  put(field, {...draft, isSending: true});
  const {edited, isSpoiler, isTried} = draft;
  const text = isSpoiler ? coverSpoiler(draft.text) : draft.text;
  const isSent = edited ? await change(field, edited, text) : await addComment(field, text, isTried);
  if (!isSent) {
    put(field, {...read(field), isSending: false, isTried: true});
    return offerAgain(field);
  }
  leaveDraft(field);
  if (!edited) events.emit(`comment_${field.kind}_${field.id}`);
}

const change = ({kind}: Field, {id: commentId}: Comment, text: string) =>
  handle('comments').doEditComment({kind, commentId, text});

/** Sends a comment. One that was tried before may have arrived, and isn't sent again then. */
export const addComment = async ({kind, id, inReplyTo}: Field, text: string, isTried = false) =>
  (isTried && (await findLost({kind, id}, text))) ||
  handle('comments').doAddComment({kind, id, in_reply_to: inReplyTo, text});

/** Whether a comment has arrived, though its answer was lost. Then it is taken in like any other. */
async function findLost(of: Target, text: string): Promise<boolean> {
  const {comments: known, me} = AppStore.getState();
  const latest = await handle('comments').doFetchComments({...of, order: 'desc', nbpp: 5});
  const comment = latest?.payload.comments.find(
    each => !known[each.id] && each.user_id === me && each.text === text.trim(),
  );
  if (comment) await AppStore.dispatch({type: 'ADD_COMMENT', payload: {...of, comment}});
  return comment !== undefined;
}

const offerAgain = (field: Field) =>
  showAlert({
    title: getString('Modal.error.oups.title'),
    message: getString('Modal.error.comment.message'),
    buttons: [
      {text: getString('ActionSheet.cancel.action'), style: 'cancel'},
      {text: getString('Modal.error.retry.button'), onPress: () => void sendDraft(field)},
    ],
  });
