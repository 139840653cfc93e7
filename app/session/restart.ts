import {restart} from '#/app/platform/restart';
import {events} from '#/app/services/events';
import {AppStorage, writeNow} from '#/app/services/storage';
import {persistor} from '#/app/store';
import {inTime} from '#/sdk/core/inTime';
import {sendKept} from '#/sdk/core/outbox';

/** A link that can't be followed yet: nobody is signed in, an onboarding is under way, or a restart will follow. */
let waitingLink: string | null = null;
let isRestartDue = false;

export function keepLink(link: string) {
  waitingLink = link;
}

/** Says that the app will restart: from now on links wait for the next run. */
export function announceRestart() {
  isRestartDue = true;
}

/** Whether the app is about to restart by itself, and leads on from there. */
export const isRestarting = () => isRestartDue;

/** Takes the link that waits to be opened. The caller must open it. */
export function takeLink(): string | null {
  if (isRestartDue) return null;
  const link = waitingLink;
  waitingLink = null;
  return link;
}

/**
 * Restarts the app, with everything saved. The system then gives the launch link again. It was followed already, so the
 * next run ignores it, and follows the given link or the pending one instead.
 */
export function restartApp(link = waitingLink) {
  events.emit('appRestarts');
  writeNow();
  AppStorage.deeplinkRestart.set(link ?? 'reload');
  restart();
}

/** Waits for the requests before a restart, but not for long: they must not keep the member here. */
export const endOf = (requests: Promise<unknown>) => inTime(requests, 5000);

/** Before another member takes over: what this one has marked would wait until they are back. */
export const sendMarks = () => endOf(sendKept());

/** Restarts with another member, or with none. What the phone keeps once for all is still this one's. */
export function restartForAnother(link?: string) {
  persistor.empty();
  AppStorage.newEpisodesCount.remove();
  restartApp(link);
}
