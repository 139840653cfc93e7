/*
 * Runs movie actions against prepared answers in a real store and reads the outcome through the
 * selectors, so that parsing, reducers and sorting are tested together. The first test lays
 * records of differing detail over each other, the second checks an order. Both ask for page 0,
 * which starts the discovered list afresh.
 */
import {openSdk} from '../testing';
import {doFetchDiscoverMovies, doFetchMovie} from './actions';
import {getMovie, getPopularMovies} from './selectors';
import type {Movie} from './types';

test('neither a short record nor one from the device takes back what the member did', async () => {
  const user = {
    in_account: true,
    status: 1 as const,
    favorited: true,
    friends_watched: [{id: 2, login: 'ben'}],
  };
  // The list's record lacks `favorited` and the friends, which must survive from the fuller answer
  // about movie 5.
  const short = {id: 5, title: 'Low Tide', user: {in_account: true, status: 1}};
  const sdk = await openSdk(
    {path: 'movies/movie', body: {movie: {...short, user}}},
    {path: 'movies/discover', body: {movies: [short]}},
  );
  await sdk.run(doFetchMovie({movieId: 5}));
  await sdk.run(doFetchDiscoverMovies({type: 'popular', page: 0, limit: 51}));
  // Movie 5 is known from both answers, movie 6 only from here. Since the answers lie on top, 5
  // keeps "Low Tide" and its user, and gains only the tagline that they lacked.
  const kept = [5, 6].map(
    id => ({id, title: 'Kept', tagline: 'Old', user: {in_account: false, status: -1}}) as Movie,
  );
  await sdk.dispatch({type: 'MOVIES_RESTORED', payload: {type: 'popular', movies: kept}});
  expect(getMovie(sdk.getState(), {movieId: 5})).toMatchObject({title: 'Low Tide', tagline: 'Old', user});
  expect(getMovie(sdk.getState(), {movieId: 6})).toMatchObject({title: 'Kept'});
});

test('the most followed of the popular movies come first, and those without a count last', async () => {
  // The index becomes the id. A missing count sorts as 0, so 1 comes last; 0 and 3 tie at 10 and
  // stay in the order of the answer.
  const movies = [{followers: 10}, {}, {followers: 12}, {followers: 10}].map((facts, id) => ({id, ...facts}));
  const sdk = await openSdk({path: 'movies/discover', body: {movies}});
  await sdk.run(doFetchDiscoverMovies({type: 'popular', page: 0, limit: 51}));
  expect(getPopularMovies(sdk.getState())?.map(({id}) => id)).toEqual([2, 0, 3, 1]);
});
