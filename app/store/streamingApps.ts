import {LinkOpener, platformsDeeplinks} from '#/app/services/links';
import {handle} from './handle';

/**
 * Who has a streaming app on the device subscribes to its service, so the member's services include it. False when the
 * service could not be asked.
 */
export async function subscribeInstalledPlatforms() {
  const fetched = await handle('platforms', 'doFetchPlatformsServices')();
  for (const {id, subscribed} of fetched?.payload.services ?? []) {
    const app = platformsDeeplinks.find(each => each.id === id);
    if (subscribed || !app) continue;
    void LinkOpener.canOpenApp(app.deeplink).then(isInstalled => {
      if (isInstalled) void handle('platforms', 'doAddPlatformsService')({id});
    });
  }
  return fetched !== undefined;
}
