/*
 * Checks through the real store that a platform filter decides the platform shown on found shows.
 */
import {AppStore} from '#/app/store';
import {openSdk} from '#/sdk/testing';
import {searchAll} from './searchAll';

test('shows that were found by a platform carry its sign, whichever others have them', async () => {
  await openSdk();
  const value = [{id: 7, key: '7', text: ''}];
  await AppStore.dispatch({
    type: 'FILTER_SEARCH_ADD',
    payload: {filter: 'FILTER_SEARCH_SHOWS_PLATFORMS', value},
  });
  const {shows = []} = (await searchAll('')) ?? {};
  // An empty result fails too, since its set would lack the 7.
  expect(new Set(shows.map(({platform}) => platform?.id))).toEqual(new Set([7]));
});
