import {getString} from '#/app/i18n';
import {NoResult} from '#/app/modules/search/NoResult';
import {SearchPage} from '#/app/modules/search/SearchPage';
import {useSearch} from '#/app/modules/search/useSearch';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import type {TitleList} from '#/app/store/slices/welcome';
import {byFollowers, getUpcomingMovies} from '#/sdk/movies/selectors';
import type {Movie} from '#/sdk/movies/types';
import type {Show} from '#/sdk/shows/types';
import {PickGrid} from './PickPage';

interface PickSearchProps {
  list: TitleList;
  /** Resolves with nothing after a failure. */
  find: (text: string) => Promise<readonly (Show | Movie)[] | undefined>;
  testID?: string;
}

/** Finds titles that a page of picks doesn't offer. */
function PickSearch({list, find, testID}: PickSearchProps) {
  const {text, type, results, load} = useSearch(text => find(text.trim()));
  const kind = list === 'shows' ? 'shows' : 'movies';
  return (
    <SearchPage
      hideTabBar
      testID={testID}
      text={text}
      onType={type}
      placeholder={getString(`Onboarding.${kind}.search.placeholder`)}
      autofocus
    >
      <PickGrid
        list={list}
        data={results}
        load={load}
        empty={results && <NoResult text={text} />}
        footer={undefined}
        posterTestID={kind === 'shows' ? 'search_show_' : 'search_movie_'}
      />
    </SearchPage>
  );
}

async function findShows(text: string) {
  // To the service, a "%" stands for any letters.
  const title = text.replaceAll('%', '\\%');
  const answer = await handle('searchs').doShowsSearch({title, order: 'followers', nbpp: 20});
  return answer && (answer.payload.shows ?? []);
}

/** Without those that the member has already. */
async function findMovies(title: string) {
  const answer = await handle('movies').doFindMovies({title});
  return answer?.payload.movies.filter(({user}) => !user?.in_account).sort(byFollowers);
}

/** Among those that are loaded. */
async function findUpcomingMovies(text: string) {
  const wanted = text.toLowerCase();
  return (getUpcomingMovies(AppStore.getState()) ?? [])
    .filter(({title}) => title.toLowerCase().includes(wanted))
    .sort((one, other) => (one.title < other.title ? -1 : 1));
}

export const DiscoverShowSearchPage = () => (
  <PickSearch list="shows" find={findShows} testID="OnboardingView_addShows_search" />
);
export const MoviesSeenSearchPage = () => (
  <PickSearch list="moviesSeen" find={findMovies} testID="OnboardingView_addMovies_search" />
);
export const MoviesNotSeenSearchPage = () => (
  <PickSearch list="moviesNotSeen" find={findMovies} testID="OnboardingView_addMovies_search" />
);
export const MoviesUpcomingSearchPage = () => (
  <PickSearch list="moviesNotSeen" find={findUpcomingMovies} testID="OnboardingView_addMovies_search" />
);
