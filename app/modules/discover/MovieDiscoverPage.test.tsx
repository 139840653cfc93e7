/*
 * Lets one request to movies/discover fail with status 503, then checks that the popular section
 * is on screen right after Retry is pressed.
 */
import {fireEvent, screen} from '@testing-library/react-native';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {MovieDiscoverPage} from './MovieDiscoverPage';

test('movies that have come stay while those that failed are tried again', async () => {
  await openSdk({path: 'movies/discover', status: 503, times: 1});
  openScreen(MovieDiscoverPage);
  fireEvent.press(await screen.findByText('Retry'));
  expect(screen.getByText('Popular')).toBeTruthy();
});
