/*
 * Shows the trending shows in a grid, and asks for the longer list only when no more than 51 are
 * at hand.
 */
import {getString} from '#/app/i18n';
import {useLoad} from '#/app/store/useLoad';
import {ShowsGrid} from './ShowsGrid';
import {fetchTrendingShows, SHOWS_FOR_CARDS, useTrendingShows} from './titles';

export function ShowDiscoverPage() {
  const shows = useTrendingShows();
  const load = useLoad(async () => shows.length > SHOWS_FOR_CARDS || fetchTrendingShows(), []);
  return <ShowsGrid title={getString('Discover.shows.member')} shows={shows} load={load} />;
}
