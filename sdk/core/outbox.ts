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
  /** Those it is about, since an address may name only episodes. Changes of earlier releases lack them. */
  shows?: readonly number[];
  /** How often it has failed, and when it did so last. */
  failures?: number;
  failedAt?: number;
  /** How often the service took another one after that: the change was itself at fault. */
  faults?: number;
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
/**
 * With so many faults of its own a change is given up. After each it rests twice as long as after the one before, so
 * that takes more than eight hours: a part of the service may be down for long.
 */
const FAULTS = 12;
const restAfter = (faults: number) => (faults > 0 ? AGAIN_AFTER * 2 ** (faults - 1) : 0);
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
  /** The one that failed last, until the service takes another. */
  failed?: KeptChange;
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
 * Sends a change after those that were made before it, or keeps it until the service takes it. Only for what does no
 * harm when it is sent twice, and is still wanted when it is sent late.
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
  } else outbox.end = sendAll(outbox);
  return outbox.end;
}

function sendIn(time: number) {
  clearTimeout(again);
  again = setTimeout(() => void sendKept(), time);
}

const canSend = (box: Outbox) => box === outbox && Boolean(user.token) && !isOffline();

/**
 * What a change is about: the show, and what its request names, as in "episodes/watched?id=12%2C13". Two things of
 * different kinds may have one id, which does no harm.
 */
function subjectsOf({shows = [], address, body}: KeptChange): string[] {
  const inAddress = /(?:id|name)=([^&]*)/.exec(address)?.[1]?.split('%2C');
  const inBody = (body as {id?: number} | undefined)?.id;
  return [...shows.map(String), ...(inAddress ?? [String(inBody ?? address.split('?')[0])])];
}

/** Whoever fails again and again lets the others go first. One failure changes no order: most are over soon. */
const turnOf = ({failures = 0}: KeptChange) => Math.max(failures, 1);

/**
 * The change to be sent now. Each waits for those before it that are about the same, since a mark and its removal have
 * the right result only in their order.
 */
function findNext({changes}: Outbox): KeptChange | undefined {
  const waiting = new Set<string>();
  const free = changes.filter(change => {
    const {faults = 0, failedAt = 0} = change;
    const subjects = subjectsOf(change);
    const isFirst = !subjects.some(subject => waiting.has(subject));
    for (const subject of subjects) waiting.add(subject);
    // The clock may have been set back since.
    return isFirst && Math.abs(Date.now() - failedAt) >= restAfter(faults);
  });
  return free.sort((one, other) => turnOf(one) - turnOf(other))[0];
}

/**
 * One after the other. A failure may well be the service's, so nothing more is sent for a while, and then others are
 * tried. If the service takes one of them, the change was itself at fault: from then on it rests alone, and stops nobody.
 */
async function sendAll(box: Outbox): Promise<void> {
  box.since = Date.now();
  for (let next = findNext(box); next && canSend(box); next = findNext(box)) {
    if (next.isForSite) {
      void deliver(next).catch(() => undefined);
      end(box, next, true);
      continue;
    }
    const {answer, error} = await resultOf(deliver(next));
    const asker = askers.get(next);
    askers.delete(next);
    if (error && !isRefusal(error)) {
      asker?.resolve({became: 'kept'});
      noteFailure(box, next);
      if (next.faults && !isTokenRefused(error)) continue;
      giveTime(box, error);
      break;
    }
    end(box, next, !error);
    if (error) asker?.reject(error);
    else asker?.resolve({became: 'sent', answer});
    if (!error) blameFailed(box);
  }
  box.since = null;
  if (box !== outbox) return;
  letGo();
  if (box.changes.length > 0 && canSend(box)) sendIn(AGAIN_AFTER);
}

const resultOf = <T>(work: Promise<T>): Promise<{answer?: T; error?: unknown}> =>
  work.then(
    answer => ({answer}),
    error => ({error}),
  );

const isTokenRefused = (error: unknown): error is ApiError =>
  error instanceof ApiError && error.errorCode === errorCodes.refusedToken;

/** Where a connection broke, the next request may get through. A service that answers is given time. */
function giveTime(box: Outbox, error: unknown) {
  if (error instanceof ApiError) box.brokeAt = Date.now();
  if (isTokenRefused(error)) box.sender.onRefusedToken?.(error);
}

function noteFailure(box: Outbox, change: KeptChange) {
  change.failures = (change.failures ?? 0) + 1;
  change.failedAt = Date.now();
  box.failed = change;
  become(box, box.changes);
}

/** The service has taken another one. */
function blameFailed(box: Outbox) {
  const {failed} = box;
  box.failed = undefined;
  if (!failed || !box.changes.includes(failed)) return;
  failed.faults = (failed.faults ?? 0) + 1;
  failed.failedAt = Date.now();
  if (failed.faults < FAULTS) become(box, box.changes);
  else end(box, failed, false);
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
