/*
 * Lists a member's movies in sections that the store's filters switch on or off. The chosen
 * sections and settings go to useCollection, which calls ask for each page, and CollectionGrid
 * draws the collection it returns. The grid deals in ids, and each cell looks up its movie in the
 * store.
 */
import {EmptyState} from '#/app/components/ui/emptyState';
import {MoviePosterCell} from '#/app/components/ui/poster';
import {getString} from '#/app/i18n';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {getMoviesOrder} from '#/app/store/reloads';
import {getUser} from '#/sdk/members/selectors';
import {getMovie} from '#/sdk/movies/selectors';
import type {MovieState} from '#/sdk/movies/types';
import {CollectionGrid} from './CollectionGrid';
import {movieSections, titlesOf} from './sections';
import {joinTags} from './tags';
import {TITLES_PER_PAGE, useCollection} from './useCollection';

/** What the service is asked for. */
const queries: Record<string, {state: MovieState; released: number}> = {
  comingSoon: {state: 0, released: 0},
  toWatch: {state: 0, released: 1},
  watched: {state: 1, released: 2},
};

interface MovieListProps {
  userId: number;
  isMainUser: boolean;
}

/** All movies of a member. Their own list has settings. */
export function MovieList({userId, isMainUser}: MovieListProps) {
  const filters = useSelector(state => state.filters.movies);
  const order = useSelector(getMoviesOrder);
  // These settings go both to useCollection and into each request. With no tags chosen joinTags
  // gives undefined, not an empty string.
  const settings = isMainUser
    ? {
        order,
        tags: joinTags(filters.FILTER_MOVIE_TAGS_INCLUDED),
        excluded_tags: joinTags(filters.FILTER_MOVIE_TAGS_EXCLUDED),
      }
    : {order: 'added'};
  // Sections keep the order of movieSections. For watched, the own list looks at FILTER_MOVIE_SEEN
  // and another's at FILTER_USER_MOVIE_SEEN.
  const collection = useCollection({
    kind: 'movies',
    userId,
    sections: Object.entries(movieSections)
      .filter(([, {own, others}]) => filters[isMainUser ? own : others])
      .map(([name]) => name),
    settings,
    async ask(section, start) {
      // The section's name has to be a key of queries. An unknown one would spread nothing, and
      // the request would go out without state and released.
      const answer = await handle('movies').doFetchMemberMovies({
        ...queries[section],
        memberId: isMainUser ? undefined : userId,
        start,
        limit: TITLES_PER_PAGE,
        summary: 1,
        ...settings,
      });
      // A missing answer is passed on as it is, so that it differs from a page without titles.
      return answer && {titles: answer.payload.movies, total: answer.payload.total};
    },
  });

  // Read for the own list only, so another member's watched section gets no total from here.
  const watched = useSelector(state => (isMainUser ? getUser(state)?.stats?.movies : undefined));
  return (
    <CollectionGrid
      collection={collection}
      titles={titlesOf(movieSections)}
      // Whatever the settings leave out.
      totals={{watched}}
      renderTitle={(id, index) => <MovieCell key={id} id={id} index={index} />}
      empty={
        <EmptyState
          drawing="sadMovies"
          title={getString(isMainUser ? 'Profile.movies.emptyState' : 'Profile.movies.emptyState.visited')}
        />
      }
      testID="MoviesListView"
    />
  );
}

function MovieCell({id, index}: {id: number; index: number}) {
  const {title = '', poster} = useSelector(state => getMovie(state, {movieId: id}));
  return <MoviePosterCell id={id} title={title} index={index} imageUrl={poster} />;
}
