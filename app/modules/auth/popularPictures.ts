import {AppApiClient} from '#/app/services/api';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';

const newest = {order: '-date', start: 0, limit: 1, format: 'hd'};

/** Popular new shows. The onboarding proposes the first of them. */
const fetchOnboardingShows = () =>
  AppStore.dispatch({
    type: 'FETCH_SHOWS_LIST',
    payload: AppApiClient.getShowsList({page: 0, limit: DeviceConfig.isTablet() ? 30 : 21}),
  });

/** Saves the addresses of large pictures of popular shows, for the onboarding. */
export async function keepPopularPictures() {
  const answer = await fetchOnboardingShows();
  const showIds = new Set(answer?.value.shows?.map(({id}) => id));
  const found = await Promise.all(
    [...showIds].map(showId => handle('shows').doFetchShowPhotos({showId, ...newest})),
  );
  const pictures = found.flatMap(action => action?.payload.photos[0]?.url ?? []);
  if (pictures.length > 0) AppStorage.setPopularPictures(pictures);
}
