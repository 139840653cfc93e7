/*
 * Renders the history of shows as the member's own and as another's, with the same two shows from
 * the service, and checks which titles appear.
 */
import {screen} from '@testing-library/react-native';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {HistoryList} from './HistoryList';

const OwnHistory = () => <HistoryList type="shows" userId={5} isMainUser />;
const AnothersHistory = () => <HistoryList type="shows" userId={5} isMainUser={false} />;

test.each([
  ['the own history leaves out what the member hasn’t begun', OwnHistory, 0],
  ['another’s history has all shows, however far the signed-in member is with them', AnothersHistory, 1],
])('%s', async (_, History, count) => {
  const shows = [
    {id: 1, title: 'Low Orbit', user: {status: 20}},
    {id: 2, title: 'The Tidewater Ledger', user: {status: 0, remaining: 8}},
  ];
  await openSdk({path: 'shows/member', body: {shows}});
  openScreen(History);
  // Waiting for this title first matters, as a count of 0 below would also hold before the answer
  // came.
  expect(await screen.findAllByLabelText(/Low Orbit/)).not.toHaveLength(0);
  expect(screen.queryAllByLabelText(/The Tidewater Ledger/)).toHaveLength(count);
});
