import {LinkOpener, platformsDeeplinks} from '#/app/services/links';
import {AppStorage, getStorageKey} from '#/app/services/storage';
import type {PlatformShows} from '#/app/services/storage/entries';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {asCard} from '#/app/store/persistence';
import {getCountry, getOwnPlatforms, platformOf} from '#/app/store/selectors/platforms';
import type {ById} from '#/sdk/core/records';

const MOST_SHOWS = 51;
/** Services without shows of their own. */
const LEFT_OUT = [21, 22, 23];

interface Subscribed {
  id: number;
  name: string;
}

/**
 * New and popular shows of each service that the member subscribes to, or whose app a visitor has. Where one doesn't
 * answer, what was kept stays. Resolves with nothing when the services aren't known.
 */
export async function fetchPlatformShows(): Promise<ById<PlatformShows> | undefined> {
  const state = AppStore.getState();
  const {token} = state.user;
  // Another may be signed in by the time of the answer.
  const place = getStorageKey();
  const country = getCountry(state);
  const services = token ? await getSubscribed() : await getInstalled();
  if (!services) return;
  void handle('platforms').doFetchPlatformsList({country});

  const kept = AppStorage.discoverPlatformsShows.get();
  const own = getOwnPlatforms(AppStore.getState());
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
      const shows = answer?.payload.shows.map(show => asCard(show, platformOf(show, country, [id, ...own])));
      return [id, {name, shows: shows ?? kept[id]?.shows ?? []}] as const;
    });
  const found = Object.fromEntries(await Promise.all(asked));
  AppStorage.discoverPlatformsShows.set(found, place);
  return found;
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
