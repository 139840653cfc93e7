import {screen} from '@testing-library/react-native';
import {AppStore} from '#/app/store';
import {openScreen} from '#/app/testing';
import type {Show} from '#/sdk/shows/types';
import {openSdk} from '#/sdk/testing';
import {EmbedShow} from './EmbedShow';

const Card = () => <EmbedShow id={1} />;

test('the card of a show that a list has brought in part tells all of it', async () => {
  await openSdk();
  const shows = [{id: 1, title: 'The Tidewater Ledger'} as Show];
  void AppStore.dispatch({type: 'FETCH_MANY_SHOWS', payload: {showIds: [1], shows}});
  openScreen(Card);
  expect(await screen.findByText('2 seasons, 14 episodes')).toBeTruthy();
});
