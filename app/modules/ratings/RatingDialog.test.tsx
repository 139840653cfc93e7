import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {RatingDialog} from './RatingDialog';

/** Dialogs write their buttons in capitals on Android. */
const press = async (name: string) =>
  fireEvent.press(await screen.findByRole('button', {name: new RegExp(`^${name}$`, 'i')}));

let take = () => {};
const rate = jest.fn(() => new Promise<void>(resolve => (take = resolve)));
const comment = {of: {kind: 'movie', id: 3}, publishText: 'Publish'} as const;
const Question = () => (
  <RatingDialog isOpen title="Rate this movie" comment={comment} onRate={rate} onClose={() => {}} />
);

test('a comment follows the note to the title’s page, and can be sent again if it is refused', async () => {
  const {asked} = await openSdk({method: 'POST', path: 'comments/comment', status: 500, times: 1});
  const sent = async () => (await asked()).filter(({path}) => path === 'comments/comment');
  openScreen(Question);
  fireEvent.press(screen.getByRole('radio', {name: '3 / 5'}));
  fireEvent.changeText(screen.getByLabelText('Add a comment… (optional)'), ' What a boat! ');
  fireEvent(screen.getByLabelText('Publish'), 'valueChange', true);
  await press('Confirm');
  expect(rate).toHaveBeenCalledWith(3, 'What a boat!');
  expect(await sent()).toEqual([]);

  take();
  await press('Retry');
  await waitFor(async () => expect(await sent()).toHaveLength(2));
  expect((await sent())[1]?.query).toMatchObject({type: 'movie', id: '3', text: 'What a boat!'});
});
