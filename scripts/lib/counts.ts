import type {Page} from '@playwright/test';
import type {Redraws} from './redraws';

/** What an app has done. On any machine it is the same. */
export interface Work {
  /** How many requests had to wait for each other: those that go out together count as one. */
  trips: number;
  requests: number;
  /** In KB, like `written`: what was put on the device. */
  read: number;
  written: number;
  /** Components that were there already. */
  drawn: number;
}

interface Asked {
  since: number;
  until: number;
  length: number;
}
interface Log {
  asked: Asked[];
  written: number;
}
type Counting = typeof globalThis & {log: Log; redraws: Redraws};

/** Until the app has every answer, in milliseconds: long beside what it does in between. */
const TRIP = 800;

/** Runs in the page before the app. Pictures aren't counted. */
export function logWork(trip: number) {
  const log: Log = {asked: [], written: 0};
  Object.assign(globalThis, {log});
  const write = Storage.prototype.setItem;
  Storage.prototype.setItem = function (key, value) {
    log.written += value.length;
    write.call(this, key, value);
  };
  const ask = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    const asked = {since: performance.now(), until: Number.POSITIVE_INFINITY, length: 0};
    log.asked.push(asked);
    const answer = await ask(...request);
    asked.length = (await answer.clone().text()).length;
    await new Promise(resolve => setTimeout(resolve, trip));
    asked.until = performance.now();
    return answer;
  };
}

export const logWorkOf = (page: Page) => page.addInitScript(logWork, TRIP);

/** What the app does from now on, or since its start, until it has come to rest. */
export async function countWork(page: Page, begin?: () => unknown): Promise<Work> {
  if (begin) await page.evaluate(forget);
  await begin?.();
  for (let before = '', rested = 0; rested < 4; ) {
    await page.waitForTimeout(TRIP);
    const now = await page.evaluate(look);
    rested = now === before ? rested + 1 : 0;
    before = now;
  }
  const {asked, written, drawn} = await page.evaluate(tell);
  return {
    trips: countTrips(asked),
    requests: asked.length,
    read: asked.reduce((sum, {length}) => sum + length, 0) / 1000,
    written: written / 1000,
    drawn,
  };
}

function forget() {
  const {log, redraws} = globalThis as Counting;
  Object.assign(log, {asked: [], written: 0});
  redraws.components = 0;
}
function look() {
  const {log, redraws} = globalThis as Counting;
  return JSON.stringify([log, redraws.components]);
}
function tell() {
  const {log, redraws} = globalThis as Counting;
  return {...log, drawn: redraws.components};
}

/** The longest row of requests of which each began after the one before it was answered. */
function countTrips(asked: readonly Asked[]): number {
  const trips: number[] = [];
  for (const {since} of asked) {
    const earlier = trips.filter((_, index) => (asked[index]?.until ?? 0) <= since);
    trips.push(1 + Math.max(0, ...earlier));
  }
  return Math.max(0, ...trips);
}
