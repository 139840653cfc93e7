import {screen, waitFor} from '@testing-library/react-native';
import {openScreen} from '#/app/testing';
import type {Show} from '#/sdk/shows/types';
import {openSdk} from '#/sdk/testing';
import {OwnShowsStep} from './SeedStep';

const onNone = jest.fn();
const Step = () => (
  <OwnShowsStep hasPlatforms={false} onBack={() => {}} onDone={async () => {}} onNone={onNone} />
);
const show = (id: number) => ({id, title: `Show ${id}`}) as Show;

test.each([
  ['in the middle of one', [show(1)], [], ['Show 1']],
  ['up to date with another', [show(1)], [show(2)], ['Show 1', 'Show 2']],
  ['with nothing yet', [], [], []],
])('a member %s', async (_, current, others, offered) => {
  onNone.mockClear();
  const {answer} = await openSdk();
  await answer([
    {path: 'shows/member', body: {shows: current}, times: 1},
    {path: 'shows/member', body: {shows: others}},
  ]);
  openScreen(Step);
  for (const title of offered) expect((await screen.findAllByLabelText(title))[0]).toBeVisible();
  await waitFor(() => expect(onNone).toHaveBeenCalledTimes(offered.length === 0 ? 1 : 0));
});
