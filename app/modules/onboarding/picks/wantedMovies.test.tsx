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

const broken = {status: 502};
const empty = {body: {movies: []}};

test.each([
  ['watched', broken, () => openScreen(OnboardingMoviesSeenPage), 'WelcomeMoviesNotSeenPage'],
  ['watched', empty, () => openScreen(OnboardingMoviesSeenPage), 'WelcomeMoviesNotSeenPage'],
  ['wanted', broken, () => openScreen(OnboardingMoviesNotSeenPage), 'WelcomeRegisterPage'],
  ['wanted', empty, () => openScreen(OnboardingMoviesNotSeenPage), 'WelcomeRegisterPage'],
])(
  'whoever gets no %s movies to pick from (%o) tries again or goes on without',
  async (_, rule, open, next) => {
    await AppStore.dispatch({type: 'USER_LOGOUT'});
    await openSdk({path: 'movies/discover', ...rule});
    const {where} = open();
    expect(await screen.findByRole('button', {name: 'Retry'})).toBeTruthy();
    fireEvent.press(screen.getByLabelText('Next'));
    expect(where()?.name).toBe(next);
  },
);
