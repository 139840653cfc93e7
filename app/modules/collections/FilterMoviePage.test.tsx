import {fireEvent, screen} from '@testing-library/react-native';
import {AppStore} from '#/app/store';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {FilterMoviePage} from './FilterMoviePage';

test.each([
  ['the own list', true, {FILTER_MOVIE_NOT_SEEN: false, FILTER_MOVIE_ORDER: 'FILTER_MOVIE_ALPHA'}],
  ["others' lists", false, {FILTER_USER_MOVIE_NOT_SEEN: false}],
])('what is chosen for %s counts once the page closes, for that alone', async (_, isOwn, changes) => {
  await openSdk({path: 'tags/list', body: {tags: []}});
  await AppStore.dispatch({type: 'FILTER_INIT', payload: null});
  const {movies: before} = AppStore.getState().filters;
  openScreen(FilterMoviePage, {sortOrder: isOwn, displayOrder: true});
  for (const flipped of ['Movies to watch', 'Watched movies', 'Watched movies']) {
    fireEvent(screen.getByLabelText(flipped), 'valueChange');
  }
  if (isOwn) {
    fireEvent.press(screen.getByText('Sort by'));
    fireEvent.press(screen.getByText('Alphabetical A-Z'));
  }
  expect(AppStore.getState().filters.movies).toBe(before);
  screen.unmount();
  expect(AppStore.getState().filters.movies).toEqual({...before, ...changes});
});
