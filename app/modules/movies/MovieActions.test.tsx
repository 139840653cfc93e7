import {act, fireEvent, screen} from '@testing-library/react-native';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {fetchMoviesToWatch} from '#/app/store/reloads';
import {openScreen} from '#/app/testing';
import {getMovie} from '#/sdk/movies/selectors';
import type {Movie} from '#/sdk/movies/types';
import {ada, openSdk} from '#/sdk/testing';
import {MovieActions} from './MovieActions';
import {MoviePagePage} from './MoviePagePage';

const Actions = () => (
  <MovieActions movie={useSelector(state => getMovie(state, {movieId: 8}))} onChanged={async () => null} />
);

test('a second touch on “To watch” makes no favourite of a movie', async () => {
  const {asked} = await openSdk();
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: ada.token} as never);
  await handle('movies').doFetchMovie({movieId: 8});
  openScreen(Actions);
  jest.useFakeTimers();
  fireEvent.press(screen.getByLabelText('To watch'));
  await act(() => jest.advanceTimersByTimeAsync(600));
  expect(screen.queryByLabelText('Favorite')).toBeNull();
  fireEvent.press(screen.getByLabelText('To watch'));
  await act(() => jest.advanceTimersByTimeAsync(1500));
  expect(screen.getByLabelText('Favorite')).toBeTruthy();
  const changes = (await asked()).filter(({method}) => method === 'POST');
  expect(changes.map(({path}) => path)).toEqual(['movies/movie']);
});

test('the page of a movie that a list has brought offers nothing until it knows what the member did', async () => {
  const listed = {id: 3, title: 'Low Tide', release_date: '2020-01-01'} as Movie;
  const movie = {...listed, synopsis: 'The sea leaves.', user: {in_account: true, status: 1}};
  await openSdk({path: 'movies/movie', body: {movie}});
  await AppStore.dispatch({type: 'FIND_MOVIES', payload: {title: '', movies: [listed]}});
  openScreen(MoviePagePage, {movieId: 3});
  expect(screen.queryByLabelText('To watch')).toBeNull();
  expect(await screen.findByLabelText('I watched this movie')).toBeSelected();
  expect(await screen.findByText('The sea leaves.')).toBeVisible();
});

test('a movie of the member’s own list can be ticked at once, however slow the service is', async () => {
  await openSdk({path: 'movies/movie', delay: 60_000});
  const [movie] = (await fetchMoviesToWatch())?.payload.movies ?? [];
  openScreen(MoviePagePage, {movieId: movie?.id ?? 0});
  expect(await screen.findByLabelText('I watched this movie')).toBeVisible();
});

test('the buttons of a popular movie wait for “Watch”, which would move them', async () => {
  const listed = {id: 4, title: 'High Tide', release_date: '2020-01-01'} as Movie;
  const movie = {...listed, user: {in_account: false, status: -1}};
  const platform_links = [{platform: 'Lanterna', link: 'https://lanterna.example'}];
  await openSdk({path: 'movies/movie', body: {movie: {...movie, platform_links}}});
  await AppStore.dispatch({type: 'FIND_MOVIES', payload: {title: '', movies: [movie as Movie]}});
  openScreen(MoviePagePage, {movieId: 4});
  expect(screen.queryByLabelText('I watched this movie')).toBeNull();
  expect(await screen.findByLabelText('Watch')).toBeVisible();
  expect(screen.getByLabelText('I watched this movie')).toBeVisible();
});
