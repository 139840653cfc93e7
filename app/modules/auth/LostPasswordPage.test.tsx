import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {LostPasswordPage} from './LostPasswordPage';

test.each([
  ['whoever waits is told of the mail', false, 'ConfirmPasswordPage'],
  ['whoever has left stays where they are', true, 'Connected'],
])('%s', async (_, hasLeft, expected) => {
  const {asked} = await openSdk({path: 'members/lost', body: {email: 'sent'}, delay: 50});
  const {where} = openScreen(LostPasswordPage, {modal: true});
  fireEvent.changeText(screen.getByLabelText('Username or email address'), 'ben');
  fireEvent.press(screen.getByText('CONFIRM'));
  if (hasLeft) fireEvent.press(screen.getByLabelText('Close'));
  await waitFor(async () => expect(await asked()).toHaveLength(1));
  await act(async () => {});
  expect(where()?.name).toBe(expected);
});
