/*
 * Checks the movie selectors against the real store: which movies each list leaves out, how it is
 * ordered, and when its array is reused. The member's own movies, the popular ones and one seen
 * during onboarding are dispatched first, since the lists combine all three.
 */
import type {Movie} from '#/sdk/movies/types';
import {AppStore} from '..';
import {
  getDiscoverPopularMovies,
  getMovie,
  getOnboardingPopularMovies,
  getUserMovies,
  getUserNotSeenMovies,
  getUserPopularMovies,
} from './movies';

const idsOf = (movies: readonly {id: number}[]) => movies.map(({id}) => id);
const now = () => AppStore.getState();
const movie = (id: number, followers: number, user?: object) => ({id, title: '', followers, user}) as Movie;

test('lists of movies leave out what the member has, and stay the same until one of their movies changes', async () => {
  expect(getUserPopularMovies(now())).toEqual([]);
  // Only 1 and 3 are the member's: 2 has the status that is left out, though as text, and 4 isn't
  // in the account.
  const own = [
    movie(1, 0, {in_account: true, status: '0'}),
    movie(2, 0, {in_account: true, status: '2'}),
    movie(3, 0, {in_account: true, status: 1}),
    movie(4, 0, {status: 0}),
  ];
  await AppStore.dispatch({type: 'FETCH_MEMBER_FAVORITE_MOVIES', payload: {movies: own} as never});
  const popular = [movie(3, 99), movie(7, 10), movie(6, 10), movie(5, 20)];
  await AppStore.dispatch({
    type: 'FETCH_POPULAR_MOVIES',
    payload: Promise.resolve({movies: popular}) as never,
  });
  await AppStore.dispatch({type: 'ADD_SEEN_MOVIE', payload: movie(5, 20)});

  expect(idsOf(getUserMovies(now()))).toEqual([1, 3]);
  expect(idsOf(getUserNotSeenMovies(now()))).toEqual([1]);
  // 6 comes before 7, although both have 10 followers and 7 was answered first.
  expect(idsOf(getUserPopularMovies(now()))).toEqual([5, 6, 7]);
  // Onboarding leaves out only what was marked there, which is 5, so 3 stays.
  expect(idsOf(getOnboardingPopularMovies(now()))).toEqual([3, 6, 7]);
  expect(idsOf(getDiscoverPopularMovies(now()))).toEqual([3, 5, 6, 7]);

  const held = getUserPopularMovies(now());
  await AppStore.dispatch({
    type: 'FETCH_MEMBER_FAVORITE_MOVIES',
    payload: {movies: [movie(8, 1)]} as never,
  });
  // Movie 8 has no `user`, so the member's own list is unchanged and the popular one isn't made
  // again.
  expect(getUserPopularMovies(now())).toBe(held);
  expect(getMovie(now(), 404)).toBe(getMovie(now(), 405));
});
