import {restart} from '#/app/platform/restart';
import {AppStorage} from '#/app/services/storage';
import {persistor} from '.';

/**
 * Runs the app again from the top, with everything written that this run has set.
 *
 * The system then hands out the link that the app was opened with once more. It has been followed, so the next run
 * leaves it alone; it follows the given one instead.
 */
export function restartApp(link?: string) {
  persistor.flush();
  AppStorage.setDeeplinkRestart(link ?? 'reload');
  restart();
}
