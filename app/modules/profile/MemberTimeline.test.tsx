/*
 * Delays the answer with the episodes and checks that no event shows ahead of them.
 */
import {screen} from '@testing-library/react-native';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {MemberTimeline} from './MemberTimeline';

const BenTimeline = () => <MemberTimeline userId={102} isMainUser={false} />;

test('what a member did shows together with the episodes that it is about', async () => {
  await openSdk({path: 'episodes/display', delay: 200});
  openScreen(BenTimeline);
  await screen.findAllByTestId(/^Event_/);
  // Doesn't wait again: the episode's code, such as S01E02, must be there as soon as the first
  // event is.
  expect(screen.getAllByText(/S\d\dE\d\d/)[0]).toBeVisible();
});
