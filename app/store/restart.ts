import {restart} from '#/app/platform/restart';
import {AppStorage} from '#/app/services/storage';
import {persistor} from '.';

/** A link that can't be followed yet, since nobody is signed in or an onboarding is under way. */
let waitingLink: string | null = null;

export function keepLink(link: string) {
  waitingLink = link;
}

/** The caller must follow it. */
export function takeLink(): string | null {
  const link = waitingLink;
  waitingLink = null;
  return link;
}

/**
 * Runs the app again from the top, with everything written that this run has set.
 *
 * The system then hands out the link that the app was opened with once more. It has been followed, so the next run
 * leaves it alone; it follows the given one instead, or the one that still waits.
 */
export function restartApp(link = takeLink()) {
  persistor.flush();
  AppStorage.setDeeplinkRestart(link ?? 'reload');
  restart();
}
