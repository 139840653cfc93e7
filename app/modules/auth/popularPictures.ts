import {DeviceConfig} from '#/app/services/deviceConfig';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';

/** Loads the posters of the wall behind the pages for signing in. */
export async function loadPosters() {
  if (AppStore.getState().incentive.posters.length === 0) await handle('shows').doFetchPosters();
}

const newest = {order: '-date', start: 0, limit: 1, format: 'hd'};

/** Saves the addresses of large pictures of popular shows, for the onboarding, which proposes the first of them. */
export async function keepPopularPictures() {
  const answer = await handle('shows').doFetchShowsList({page: 0, limit: DeviceConfig.isTablet() ? 30 : 21});
  const showIds = new Set(answer?.payload.shows.map(({id}) => id));
  const found = await Promise.all(
    [...showIds].map(showId => handle('shows').doFetchShowPhotos({showId, ...newest})),
  );
  const pictures = found.flatMap(action => action?.payload.photos[0]?.url ?? []);
  if (pictures.length > 0) AppStorage.popularPictures.set(pictures);
}

/** The parts of the onboarding that begin with a picture. */
const parts = [
  'shows',
  'moviesSeen',
  'moviesNotSeen',
  'friends',
  'notifications',
  'congratulations',
] as const;
export type OnboardingPart = (typeof parts)[number] | 'account' | 'platforms';

/**
 * Chooses the picture of a part of the onboarding. Each has three of its own, so that it doesn't look the same at each
 * start.
 */
export function choosePicture(part: OnboardingPart): string | undefined {
  const pictures = AppStorage.popularPictures.get();
  const draw = Math.floor(3 * Math.random());
  const place =
    part === 'account' || part === 'platforms' ? pictures.length - 1 - draw : parts.indexOf(part) + 6 * draw;
  return pictures[place] ?? pictures[0];
}
