import {getCurrentLang, getString} from '#/app/i18n';
import {inSentence, plural} from '#/app/services/format';
import {AppStore} from '#/app/store';
import {fetchMovies, fetchTrendingShows} from '../discover/titles';

/** Asks for the shows that many watch and for the movies to come, unless they are held. */
export function loadTrending() {
  const {showsDiscoverPlatforms, moviesDiscover} = AppStore.getState();
  return Promise.all([
    showsDiscoverPlatforms.length > 0 || fetchTrendingShows(),
    (moviesDiscover.upcoming?.length ?? 0) > 0 || fetchMovies('upcoming'),
  ]);
}

/** The title over what many watch: "Trending shows & movies". */
export function getTrendingTitle() {
  const shows = getString('Discover.shows.member');
  return getCurrentLang() === 'fr' ? shows : `${shows} & ${inSentence(plural('Feed.movie.type', 2))}`;
}
