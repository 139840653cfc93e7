import {fireEvent, screen} from '@testing-library/react-native';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {OnboardingMoviesSeenPage} from './OnboardingMoviesSeenPage';
import {OnboardingMoviesNotSeenPage} from './wantedMovies';

test('popular movies, which are there already, wait for those that stand above them', async () => {
  await openSdk();
  await handle('movies').doFetchDiscoverMovies({type: 'popular', page: 0, limit: 9});
  openScreen(OnboardingMoviesNotSeenPage);
  expect(screen.queryByText('Popular')).toBeNull();
  expect(await screen.findByText('Popular')).toBeTruthy();
  expect(screen.getByText('Soon in theaters')).toBeTruthy();
});

test.each([
  ['watched', () => openScreen(OnboardingMoviesSeenPage), 'WelcomeMoviesNotSeenPage'],
  ['wanted', () => openScreen(OnboardingMoviesNotSeenPage), 'WelcomeRegisterPage'],
])('whoever gets no %s movies to pick from goes on without', async (_, open, next) => {
  await AppStore.dispatch({type: 'USER_LOGOUT'});
  await openSdk({path: 'movies/discover', status: 502});
  const {where} = open();
  fireEvent.press(await screen.findByLabelText('Next'));
  expect(where()?.name).toBe(next);
});
