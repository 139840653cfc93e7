/*
 * Drives the progress dialog as a screen reader would, then compares the requests that its
 * confirmation leads to. The show is fetched first, the sliders are raised to season 3 and episode
 * 2, and on iOS the beginning is raised to season 3 as well.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {platformKind} from '#/app/platform/kind';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {openScreen} from '#/app/testing';
import {getShow} from '#/sdk/shows/selectors';
import type {Show} from '#/sdk/shows/types';
import {openSdk} from '#/sdk/testing';
import {ProgressDialog} from './ProgressDialog';

/** As a screen reader does. */
function raise(name: RegExp, times: number) {
  for (let time = 0; time < times; time++) {
    const event = {nativeEvent: {actionName: 'increment'}};
    fireEvent(screen.getByRole('slider', {name}), 'accessibilityAction', event);
  }
}

function Question() {
  const show = useSelector(state => getShow(state, {showId: 8})) as Show;
  return <ProgressDialog show={show} isOpen onClose={() => {}} />;
}

test('a member says how far they are, and on iOS with which season they began', async () => {
  const {asked} = await openSdk();
  // `Question` reads the show from the store and takes it for complete, so it must be there before
  // the screen opens.
  await handle('shows').doFetchShow({showId: 8});
  openScreen(Question);
  raise(/, Season$/, 3);
  raise(/, Episode$/, 2);
  screen.getByText('S03E02');
  const isIos = platformKind === 'ios';
  // The dot lets the pattern match both `01 to 03` and, after the first step, `02 to 03`.
  if (isIos) raise(/^Season 0. to 03$/, 2);
  fireEvent.press(screen.getByRole('button', {name: 'Confirm'}));

  // Who began with season 3 hasn't seen 1 and 2, so each of these is unmarked and then hidden.
  const expected = [
    'POST episodes/watched true',
    ...(isIos
      ? [1, 2].flatMap(season => [`DELETE seasons/watched ${season}`, `POST seasons/hide ${season}`])
      : []),
  ];
  // The dialog doesn't wait for the marking, so the requests may come after the press.
  await waitFor(async () => {
    const changes = (await asked()).filter(({method}) => method !== 'GET');
    expect(changes.map(({method, path, query}) => `${method} ${path} ${query.season ?? query.bulk}`)).toEqual(
      expected,
    );
  });
  const requests = await asked();
  expect(requests.find(({path}) => path === 'episodes/search')?.query.number).toBe('S03E02');
});
