import {screen} from '@testing-library/react-native';
import {handle} from '#/app/store/handle';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {OnboardingMoviesNotSeenPage} from './wantedMovies';

test('popular movies, which are there already, wait for those that stand above them', async () => {
  await openSdk();
  await handle('movies').doFetchDiscoverMovies({type: 'popular', page: 0, limit: 9});
  openScreen(OnboardingMoviesNotSeenPage);
  expect(screen.queryByText('Popular')).toBeNull();
  expect(await screen.findByText('Popular')).toBeTruthy();
  expect(screen.getByText('Soon in theaters')).toBeTruthy();
});
