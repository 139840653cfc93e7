import {getString} from '#/app/i18n';
import {useLoad} from '#/app/store/useLoad';
import {ShowsGrid} from './ShowsGrid';
import {fetchTrendingShows, useTrendingShows} from './titles';

/** Enough to begin with. The others were kept when the app ended. */
const ENOUGH = 16;

export function ShowDiscoverPage() {
  const shows = useTrendingShows();
  const load = useLoad(async () => shows.length >= ENOUGH || fetchTrendingShows(), []);
  return <ShowsGrid title={getString('Discover.shows.member')} shows={shows} load={load} />;
}
