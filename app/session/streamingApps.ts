import {LinkOpener, platformsDeeplinks} from '#/app/services/links';
import {handle} from '#/app/store/handle';

/** Adds the services whose apps are installed to the member's. False when the service didn't answer. */
export async function subscribeInstalledPlatforms() {
  const fetched = await handle('platforms').doFetchPlatformsServices();
  for (const {id, subscribed} of fetched?.payload.services ?? []) {
    const app = platformsDeeplinks.find(each => each.id === id);
    if (subscribed || !app) continue;
    void LinkOpener.canOpenApp(app.deeplink).then(isInstalled => {
      if (isInstalled) void handle('platforms').doAddPlatformsService({id});
    });
  }
  return fetched !== undefined;
}
