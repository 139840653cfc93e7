import {ApiError, errorCodes, isRefusal} from './errors';
import {deliver, type Exchange, isOffline} from './http';
import {inTime} from './inTime';
import type {OneOf} from './request';
import {user} from './session';

/** What a change does to the records. It does the same when it is done twice, and over other records than today's. */
export type Doing = OneOf<
  | 'EPISODES_CHANGED'
  | 'EPISODE_NOTE_CHANGED'
  | 'SEASON_CHANGED'
  | 'SHOW_CHANGED'
  | 'MOVIE_CHANGED'
  | 'MEMBER_CHANGED'
>;

/** A change as it lies on the device: without host and token, which are those of the moment when it is sent. */
export interface KeptChange extends Omit<Exchange, 'form'> {
  /** Page views do nothing to the records. */
  now?: Doing;
  /** How often the service broke down over it. */
  failures?: number;
}

/** Runs once for each change, however late: the service has taken it or refused it. */
type End = (change: KeptChange, isTaken: boolean) => void;

/** Whose changes they are: where they lie until the service has them, and who hears of them. The app hands it in. */
export interface Sender {
  read(): readonly KeptChange[];
  write(changes: readonly KeptChange[]): void;
  /** Runs `send` when the member sees a change. Reads don't wait for that. */
  afterShowing?(send: () => void): void;
  /** For the changes of earlier runs of the app. */
  onEnd?: End;
  /** The change stays, but somebody who is refused again and again must sign in again. */
  onRefusedToken?(error: ApiError): void;
}

/** What became of a change. One that the service refused rejects. */
export type Outcome = {became: 'sent'; answer: unknown} | {became: 'kept'};

const KEPT = 500;
const AGAIN_AFTER = 15_000;
/** A change that breaks the service each time must not hold up the others for ever. */
const FAILURES = 5;
/** Reads wait so long at most, from when the sending began: it may take long, or hang. */
const PATIENCE = 5000;

interface Outbox {
  sender: Sender;
  /** In order. The one under way lies here too, in case that the app ends meanwhile. */
  changes: readonly KeptChange[];
  /** When the sending under way has begun, and its end. */
  since: number | null;
  end: Promise<void>;
  /** When the service broke down. It is given time then, whatever is asked of it. */
  brokeAt: number;
}

const open = (sender: Sender): Outbox => ({
  sender,
  changes: sender.read(),
  since: null,
  end: Promise.resolve(),
  brokeAt: 0,
});
const nobody: Sender = {read: () => [], write: () => undefined};

let outbox = open(nobody);
let again: ReturnType<typeof setTimeout> | undefined;
/** How often something was changed, here or at the service, or somebody else has signed in. */
let steps = 0;
export const countStep = () => void steps++;
export const getStep = () => steps;

interface Asker {
  resolve(outcome: Outcome): void;
  reject(refusal: unknown): void;
}
/** They wait for the answer to their change. */
const askers = new Map<KeptChange, Asker>();

const ends = new Map<KeptChange, End>();

/** Nobody waits for ever. */
function letGo() {
  for (const {resolve} of askers.values()) resolve({became: 'kept'});
  askers.clear();
}

/** Takes up, and gives back, what the service has still to be told by whoever is signed in now. */
export function openOutbox(sender = nobody): readonly KeptChange[] {
  letGo();
  outbox = open(sender);
  void sendKept();
  return outbox.changes;
}

function become(box: Outbox, changes: readonly KeptChange[]) {
  box.changes = changes;
  box.sender.write(changes);
}

function end(box: Outbox, change: KeptChange, isTaken: boolean) {
  if (!box.changes.includes(change)) return;
  become(
    box,
    box.changes.filter(other => other !== change),
  );
  steps++;
  (ends.get(change) ?? box.sender.onEnd)?.(change, isTaken);
  ends.delete(change);
}

/**
 * Sends a change after all that were made before it, or keeps it until the service can be reached. Only for what does
 * no harm when it is sent twice, and is still wanted when it is sent late.
 */
export async function sendChange(change: KeptChange, onEnd?: End): Promise<Outcome> {
  // Nothing depends on a page view.
  if (change.isForSite && !isOffline()) return {became: 'sent', answer: await deliver(change)};
  if (!change.isForSite) steps++;
  if (onEnd) ends.set(change, onEnd);
  become(outbox, [...outbox.changes, change]);
  const [oldest] = outbox.changes;
  if (oldest && outbox.changes.length > KEPT) end(outbox, oldest, false);
  return new Promise((resolve, reject) => {
    askers.set(change, {resolve, reject});
    if (outbox.sender.afterShowing) outbox.sender.afterShowing(sendKept);
    else void sendKept();
  });
}

/** Sends the kept changes. Resolves when all is sent that gets through. */
export function sendKept(): Promise<void> {
  if (outbox.since !== null) return outbox.end;
  const rested = Date.now() - outbox.brokeAt;
  if (rested >= 0 && rested < AGAIN_AFTER) {
    sendIn(AGAIN_AFTER - rested);
    letGo();
  } else outbox.end = sendInOrder(outbox);
  return outbox.end;
}

function sendIn(time: number) {
  clearTimeout(again);
  again = setTimeout(() => void sendKept(), time);
}

const canSend = (box: Outbox) => box === outbox && Boolean(user.token) && !isOffline();

/**
 * One after the other, since a mark and its removal have the right result only in this order. Ends at the first that
 * neither gets through nor is refused.
 */
async function sendInOrder(box: Outbox): Promise<void> {
  box.since = Date.now();
  /**
   * Each broke the service again and again. They are given up if the next one gets through: else it is down for all.
   */
  const stuck: KeptChange[] = [];
  const findNext = () => box.changes.find(change => !stuck.includes(change));
  for (let next = findNext(); next && canSend(box); next = findNext()) {
    if (next.isForSite) {
      void deliver(next).catch(() => undefined);
      end(box, next, true);
      continue;
    }
    const {answer, error} = await resultOf(deliver(next));
    if (error && !isRefusal(error)) {
      sendLater(box, error);
      if (countFailures(box, next, error) < FAILURES) break;
      stuck.push(next);
      continue;
    }
    for (const change of stuck.splice(0)) end(box, change, false);
    end(box, next, !error);
    const asker = askers.get(next);
    askers.delete(next);
    if (error) asker?.reject(error);
    else asker?.resolve({became: 'sent', answer});
  }
  box.since = null;
  if (box === outbox) letGo();
}

const resultOf = <T>(work: Promise<T>): Promise<{answer?: T; error?: unknown}> =>
  work.then(
    answer => ({answer}),
    error => ({error}),
  );

function sendLater(box: Outbox, error: unknown) {
  sendIn(AGAIN_AFTER);
  // Where a connection broke, the next request may get through. A service that answers is given time.
  if (!(error instanceof ApiError)) return;
  box.brokeAt = Date.now();
  if (error.errorCode === errorCodes.refusedToken) box.sender.onRefusedToken?.(error);
}

function countFailures(box: Outbox, change: KeptChange, error: unknown): number {
  if (!(error instanceof ApiError) || error.statusCode < 500) return 0;
  change.failures = (change.failures ?? 0) + 1;
  become(box, box.changes);
  return change.failures;
}

/** Reads once all changes are sent, and again after each one made meanwhile: the answer may not know it. */
export async function readAfterChanges<T>(read: () => Promise<T>): Promise<T> {
  if (outbox.changes.length > 0) void sendKept();
  // Without changes it doesn't pause, so that a mark right after the read counts as made meanwhile.
  if (outbox.since !== null && !isOverdue()) {
    await inTime(outbox.end, outbox.since + PATIENCE - Date.now());
  }
  const known = steps;
  const {token} = user;
  const answer = await read();
  // However slow the service is, nobody gets what was answered to the member before them.
  const isUsable = steps === known || (isOverdue() && token === user.token);
  return isUsable ? answer : readAfterChanges(read);
}

/** Whether reads don't wait for the sending any more. Their answers may lack what it brings meanwhile. */
export const isOverdue = () => outbox.since !== null && Date.now() - outbox.since >= PATIENCE;
