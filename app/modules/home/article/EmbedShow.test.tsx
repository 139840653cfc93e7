/*
 * Checks that EmbedShow completes a show that the store holds only in part, by rendering it over a
 * list's record and waiting for facts that this record lacks.
 */
import {screen} from '@testing-library/react-native';
import {AppStore} from '#/app/store';
import {openScreen} from '#/app/testing';
import type {Show} from '#/sdk/shows/types';
import {openSdk} from '#/sdk/testing';
import {EmbedShow} from './EmbedShow';

const Card = () => <EmbedShow id={1} />;

// The second row has a description but no user, so a description alone mustn't count as whole.
test.each([
  ['list', {}],
  ['friend’s list', {description: 'The sea leaves.'}],
])(
  'the card of a show that a %s has brought in part tells all of it, and that the member follows it',
  async (_, part) => {
    await AppStore.dispatch({type: 'ACCOUNT_DELETED', payload: undefined});
    await openSdk();
    const shows = [{id: 1, title: 'The Tidewater Ledger', ...part} as Show];
    await AppStore.dispatch({type: 'FETCH_MEMBER_SHOWS', payload: {memberId: 102, total: 1, shows}});
    openScreen(Card);
    expect(await screen.findByText('2 seasons, 14 episodes')).toBeTruthy();
    // This comes after the awaited text, since the placeholder has no button either.
    expect(screen.queryByRole('button', {name: 'Add this show'})).toBeNull();
  },
);
