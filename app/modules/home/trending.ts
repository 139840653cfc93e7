import {getCurrentLang, getString} from '#/app/i18n';
import {inSentence, plural} from '#/app/services/format';
import {AppStore} from '#/app/store';
import {fetchMovies, fetchTrendingShows, hasTrendingShows, SHOWS_FOR_CARDS} from '../discover/titles';

/** Asks for the shows that many watch and for the movies to come, unless they are there. Gives whether they are now. */
export async function loadTrending() {
  const {moviesDiscover} = AppStore.getState();
  const answers = await Promise.all([
    hasTrendingShows() || fetchTrendingShows(SHOWS_FOR_CARDS),
    (moviesDiscover.upcoming?.length ?? 0) > 0 || fetchMovies('upcoming'),
  ]);
  return answers.every(Boolean) || undefined;
}

/** The title over what many watch: "Trending shows & movies". */
export function getTrendingTitle() {
  const shows = getString('Discover.shows.member');
  return getCurrentLang() === 'fr' ? shows : `${shows} & ${inSentence(plural('Feed.movie.type', 2))}`;
}
