import {DeviceConfig} from '#/app/services/deviceConfig';
import {AppStorage} from '#/app/services/storage';
import {handle} from '#/app/store/handle';

const newest = {order: '-date', start: 0, limit: 1, format: 'hd'};

/** Saves the addresses of large pictures of popular shows, for the onboarding, which proposes the first of them. */
export async function keepPopularPictures() {
  const answer = await handle('shows').doFetchShowsList({page: 0, limit: DeviceConfig.isTablet() ? 30 : 21});
  const showIds = new Set(answer?.payload.shows.map(({id}) => id));
  const found = await Promise.all(
    [...showIds].map(showId => handle('shows').doFetchShowPhotos({showId, ...newest})),
  );
  const pictures = found.flatMap(action => action?.payload.photos[0]?.url ?? []);
  if (pictures.length > 0) AppStorage.setPopularPictures(pictures);
}
