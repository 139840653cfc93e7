import {ApiError} from './errors';
import {type Exchange, exchange, isOffline} from './http';
import {inTime} from './inTime';

/** A change as it lies on the device: without host and token, which are those of the moment when it is sent. */
export interface KeptChange extends Omit<Exchange, 'form'> {
  /** How often the service broke down over it. */
  failures?: number;
}

/** Where the changes lie until the service has them. The app hands it in: a list for each account. */
export interface ChangeStore {
  read(): readonly KeptChange[];
  write(changes: readonly KeptChange[]): void;
}

/** What became of a change. One that the service refused rejects. */
export type Outcome<T> = {became: 'sent'; answer: T | undefined} | {became: 'kept'};

const KEPT = 500;
const AGAIN_AFTER = 15_000;
/** A change that breaks the service each time must not hold up the others for ever. */
const FAILURES = 5;
/** Requests may hang. Reads wait for them so long at most. */
const PATIENCE = 5000;

let store: ChangeStore = {read: () => [], write: () => undefined};
let refusedLate: (change: KeptChange) => void = () => undefined;

/** In order. Those that are being sent for the first time lie here too, in case that the app ends meanwhile. */
let box: readonly KeptChange[] = [];
const underWay = new Map<KeptChange, Promise<unknown>>();
let changesSoFar = 0;
let again: ReturnType<typeof setTimeout> | undefined;
let isSending = false;
let sendingKept = Promise.resolve();

/** Takes up what the signed-in account still has to send. */
export function openOutbox(next = store, onLateRefusal = refusedLate): void {
  store = next;
  refusedLate = onLateRefusal;
  box = store.read();
  void sendKept();
}

function become(next: readonly KeptChange[]) {
  box = next.slice(-KEPT);
  store.write(box);
}
const remove = (change: KeptChange) => become(box.filter(other => other !== change));

/** What a change is about: "shows 12". Its changes are sent one after the other. */
function subjectOf({address}: KeptChange): string {
  const [resource] = address.split('/');
  return `${resource} ${/[?&](?:id|show_id|movie_id|name)=([^&]*)/.exec(address)?.[1]}`;
}
const isWaiting = (change: KeptChange) => !underWay.has(change);

/** Whether any answer shows it. A page view changes nothing that is read. */
const isRead = ({isForSite}: KeptChange) => !isForSite;
const changesUnderWay = () => [...underWay].flatMap(([change, sending]) => (isRead(change) ? [sending] : []));

/**
 * Sends a change, or keeps it until there is a connection. Only for what does no harm when it is sent twice, and is still
 * wanted when it is sent late.
 */
export async function sendChange<T>(change: KeptChange): Promise<Outcome<T>> {
  if (isRead(change)) changesSoFar++;
  const subject = subjectOf(change);
  const earlier = box.findLast(other => subjectOf(other) === subject);
  const mustWait = isOffline() || box.some(isWaiting);
  become([...box, change]);
  if (mustWait) {
    void sendKept();
    return {became: 'kept'};
  }
  const sending = sendAfter<T>(earlier && underWay.get(earlier), change);
  underWay.set(change, sending);
  try {
    const answer = await sending;
    remove(change);
    // By now the member wants something else, which this answer doesn't know.
    const isOvertaken = box.some(other => subjectOf(other) === subject);
    return {became: 'sent', answer: isOvertaken ? undefined : answer};
  } catch (error) {
    if (error instanceof ApiError || change.isForSite) {
      remove(change);
      throw error;
    }
    sendLater();
    return {became: 'kept'};
  } finally {
    underWay.delete(change);
  }
}

async function sendAfter<T>(earlier: Promise<unknown> | undefined, change: KeptChange): Promise<T> {
  await earlier?.catch(() => undefined);
  return exchange<T>(change);
}

function sendLater() {
  clearTimeout(again);
  again = setTimeout(() => void sendKept(), AGAIN_AFTER);
}

/** Resolves when all is sent that gets through. */
export async function sendKept(): Promise<void> {
  if (isOffline()) return;
  if (!isSending) sendingKept = sendInOrder();
  await sendingKept;
}

/** A mark and its removal have the right result only in this order. Ends at the first that doesn't get through. */
async function sendInOrder(): Promise<void> {
  isSending = true;
  clearTimeout(again);
  for (let next = box.find(isWaiting); next; next = box.find(isWaiting)) {
    const sending = exchange(next);
    underWay.set(next, sending);
    const answer = sending.then(
      () => null,
      error => error,
    );
    const failure: unknown = next.isForSite ? null : await answer;
    underWay.delete(next);
    if (failure === null) remove(next);
    else if (isFinal(failure, next)) {
      remove(next);
      refusedLate(next);
    } else {
      sendLater();
      break;
    }
  }
  isSending = false;
}

/** Whether the service has said no. A broken one hasn't, nor has a hotel's login page or a token that is refused. */
function isFinal(failure: unknown, change: KeptChange): boolean {
  if (!(failure instanceof ApiError) || failure.statusCode < 400 || failure.errorCode === REFUSED_TOKEN)
    return false;
  if (failure.statusCode < 500) return true;
  change.failures = (change.failures ?? 0) + 1;
  return change.failures >= FAILURES;
}
const REFUSED_TOKEN = 2001;

/** Reads once all changes are sent, and again after each one made meanwhile: the answer would undo it on the screen. */
export async function readAfterChanges<T>(read: () => Promise<T>): Promise<T> {
  // Where a connection broke, the next request may get through. A broken service is given time.
  if (box.some(change => isWaiting(change) && isRead(change) && !change.failures)) void sendKept();
  // Without changes it doesn't pause, so that a mark right after the read counts as made meanwhile.
  if (changesUnderWay().length > 0) await inTime(changesAreSent(), PATIENCE);
  const known = changesSoFar;
  const answer = await read();
  return changesSoFar === known ? answer : readAfterChanges(read);
}

async function changesAreSent(): Promise<void> {
  for (let changes = changesUnderWay(); changes.length > 0; changes = changesUnderWay()) {
    await Promise.allSettled(changes);
  }
}
