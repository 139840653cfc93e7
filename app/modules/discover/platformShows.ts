import {LinkOpener, platformsDeeplinks} from '#/app/services/links';
import {AppStorage, getStorageKey} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {asCard} from '#/app/store/persistence';
import {getCountry, getOwnPlatforms, platformOf} from '#/app/store/selectors/platforms';

const MOST_SHOWS = 51;
/** Services without shows of their own. */
const LEFT_OUT = [21, 22, 23];

interface Subscribed {
  id: number;
  name: string;
}

/**
 * Renews the kept shows of each service that the member subscribes to, or whose app a visitor has: those that are new
 * and popular. Where a request fails, what was kept stays. Resolves with whether none did.
 */
export async function fetchPlatformShows(): Promise<boolean> {
  const state = AppStore.getState();
  const {token} = state.user;
  // Another may be signed in by the time of the answer.
  const place = getStorageKey();
  const country = getCountry(state);
  const services = token ? await getSubscribed() : await getInstalled();
  if (!services) return false;
  void handle('platforms').doFetchPlatformsList({country});

  const kept = AppStorage.discoverPlatformsShows.get();
  const own = getOwnPlatforms(AppStore.getState());
  let isWhole = true;
  const asked = services
    .filter(({id}) => !LEFT_OUT.includes(id))
    .map(async ({id, name}) => {
      const answer = await handle('shows').doFetchShowsList({
        page: 0,
        limit: MOST_SHOWS,
        country,
        platforms: `${id}`,
        summary: true,
      });
      if (!answer) isWhole = false;
      const shows = answer?.payload.shows.map(show => asCard(show, platformOf(show, country, [id, ...own])));
      return [id, {name, shows: shows ?? kept[id]?.shows ?? []}] as const;
    });
  AppStorage.discoverPlatformsShows.set(Object.fromEntries(await Promise.all(asked)), place);
  return isWhole;
}

async function getSubscribed(): Promise<Subscribed[] | undefined> {
  const answer = await handle('platforms').doFetchPlatformsServices();
  return answer?.payload.services.filter(({subscribed}) => subscribed);
}

async function getInstalled(): Promise<Subscribed[]> {
  const apps = platformsDeeplinks.map(async ({id, name, deeplink}) =>
    id !== null && (await LinkOpener.canOpenApp(deeplink)) ? [{id, name}] : [],
  );
  return (await Promise.all(apps)).flat();
}
