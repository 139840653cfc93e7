import {getString} from '#/app/i18n';
import {confirm} from '#/app/services/confirm';
import {findDrafts, readDraft, useDrafts, writeDraft} from '#/app/services/drafts';
import {events} from '#/app/services/events';
import {AppStore, type RootState} from '#/app/store';
import {handle} from '#/app/store/handle';
import {type Target, targetOf} from '#/sdk/comments/targets';
import type {Comment} from '#/sdk/comments/types';
import type {Deed} from '#/sdk/timelines/types';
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
  /** What takes its place after it: what was being written when it came, or came from elsewhere while it was sent. */
  interrupted?: Draft;
  /** On its way to the service. Until that has it, the draft stays. */
  isSending?: boolean;
  /** Once it was sent: the newest comment known before. The service may have it, also if no answer says so. */
  sentAfter?: number;
  /** Somebody has begun it from a comment, and expects the keyboard. */
  isCalled?: boolean;
}

const EMPTY: Draft = {text: '', isSpoiler: false};

const keyOf = ({kind, id, inReplyTo}: Field) => `comment ${kind} ${id} ${inReplyTo ?? ''}`;
const read = (field: Field): Draft => readDraft(keyOf(field), EMPTY);

/** What stays of a draft if its field is left now. One that is empty gives up what it was to change or cover. */
const leftOf = (draft: Draft): Draft =>
  draft.text === '' && draft.interrupted ? leftOf(draft.interrupted) : draft;

let writtenAt = Number.NEGATIVE_INFINITY;

function put(field: Field, draft: Draft) {
  writtenAt = Date.now();
  const {isSending: _, isCalled: __, ...kept} = leftOf(draft);
  const next = draft === EMPTY ? undefined : draft;
  writeDraft(keyOf(field), next, next && kept);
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

const textOf = ({text, isSpoiler}: Draft) => (isSpoiler ? coverSpoiler(text) : text);

/** The new comment of a field, also if the change of another stands there. */
const newIn = (draft: Draft): Draft => (draft.edited && draft.interrupted) ?? draft;

export function editComment(field: Field, comment: Comment) {
  const current = read(field);
  if (current.isSending) return;
  // A change that was begun goes on.
  const isBegun = current.edited?.id === comment.id && canSend(current);
  const change = isBegun ? current : {...contentOf(comment), edited: comment, interrupted: newIn(current)};
  put(field, {...change, isCalled: true});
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

/** Whether a draft can be sent. A change must differ from what it changes. */
export function canSend({text, isSpoiler, edited, isSending}: Draft): boolean {
  if (text === '' || isSending) return false;
  const before = edited && contentOf(edited);
  return text !== before?.text || isSpoiler !== before.isSpoiler;
}

/** What is on its way from each field. Resolves with whether it arrived. */
const underWay = new Map<string, Promise<boolean>>();

/** Sends what stands in a field. If that fails, the member is asked whether to send it again, or it stays there. */
export function sendDraft(field: Field): Promise<boolean> {
  const draft = read(field);
  if (!canSend(draft)) return Promise.resolve(false);
  put(field, {...draft, isSending: true, sentAfter: draft.sentAfter ?? newestKnown()});
  const sending = send(field, draft);
  underWay.set(keyOf(field), sending);
  return sending;
}

async function send(field: Field, draft: Draft): Promise<boolean> {
  if (await deliver(field, draft)) {
    endSent(field);
    return true;
  }
  if (await wantsToRetry()) return send(field, read(field));
  put(field, {...read(field), isSending: false});
  return false;
}

/** Frees a field from what the service has. */
export function endSent(field: Field) {
  const {edited} = read(field);
  leaveDraft(field);
  if (!edited) events.emit(`comment_${field.kind}_${field.id}`);
}

/**
 * Sends what was written elsewhere as if it stood in the field: it is found there if it can't be sent, or if the app
 * ends before the service has answered.
 */
export async function sendFrom(field: Field, text: string): Promise<boolean> {
  const current = read(field);
  const written = contentOf({text});
  if (!current.isSending) put(field, {...written, interrupted: current});
  else {
    // It waits for its turn.
    put(field, {...current, interrupted: {...written, interrupted: current.interrupted}});
    if (!(await underWay.get(keyOf(field)))) return false;
  }
  return sendDraft(field);
}

/**
 * Sends what is kept elsewhere, onto a page or to what the member did. `sentAfter` is what `newestKnown` gave before it
 * was first sent.
 */
export async function sendOnce(to: Target | Deed, text: string, sentAfter?: number): Promise<boolean> {
  const draft = {text, isSpoiler: false, sentAfter};
  if ('kind' in to) return deliver(to, draft);
  if (sentAfter !== undefined) {
    const found = await handle('timelines').doFindOwnEvent(to);
    if (!found) return false;
    const {event} = found.payload;
    if (event) return deliver({kind: 'event', id: event.id}, draft);
  }
  return Boolean(await handle('comments').doCommentSpecificEvent({...to, text}));
}

/** Whether the service has it now. A comment that was sent before may have arrived, and isn't sent again then. */
async function deliver(field: Field, draft: Draft): Promise<boolean> {
  const {kind, id, inReplyTo} = field;
  const text = textOf(draft);
  const {doAddComment, doEditComment, doFetchComments} = handle('comments');
  if (draft.edited) return Boolean(await doEditComment({kind, commentId: draft.edited.id, text}));
  if (draft.sentAfter !== undefined) {
    const {comments: known} = AppStore.getState();
    if (!(await doFetchComments({kind, id, order: 'desc', nbpp: 50}))) return false;
    const comment = getArrived(AppStore.getState(), field, draft);
    // The list in which it was read since has counted it.
    if (comment && !known[comment.id]) {
      await AppStore.dispatch({type: 'ADD_COMMENT', payload: {kind, id, comment}});
    }
    if (comment) return true;
  }
  return Boolean(await doAddComment({kind, id, in_reply_to: inReplyTo, text}));
}

/** The service numbers comments as they come. */
export const newestKnown = () => Math.max(0, ...Object.keys(AppStore.getState().comments).map(Number));

/** Finds a draft that was sent without an answer among the comments that were read since. */
export function getArrived({comments, me}: RootState, field: Field, draft: Draft): Comment | undefined {
  const {sentAfter, edited} = draft;
  if (sentAfter === undefined || edited) return undefined;
  const text = textOf(draft).trim();
  return Object.values(comments).find(comment => {
    const {kind, id} = targetOf(comment);
    const isHere =
      kind === field.kind && id === field.id && (comment.in_reply_to || undefined) === field.inReplyTo;
    return isHere && comment.id > sentAfter && comment.user_id === me && comment.text === text;
  });
}

const wantsToRetry = () =>
  confirm({
    title: getString('Modal.error.oups.title'),
    message: getString('Modal.error.comment.message'),
    no: getString('ActionSheet.cancel.action'),
    yes: getString('Modal.error.retry.button'),
  });
