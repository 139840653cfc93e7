/*
 * Checks that the answer to a request for a new password moves on only those who still have the
 * page open, with one case for staying and one for closing it.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {onAction} from '#/app/store/onAction';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {LostPasswordPage} from './LostPasswordPage';

test.each([
  ['whoever waits is told of the mail', false, 'ConfirmPasswordPage'],
  ['whoever has left stays where they are', true, 'Connected'],
])('%s', async (_, hasLeft, expected) => {
  // The delay leaves time to press Close before the answer arrives; without it the second case
  // could not leave first.
  await openSdk({path: 'members/lost', body: {email: 'sent'}, delay: 50});
  const {where} = openScreen(LostPasswordPage, {modal: true});
  fireEvent.changeText(screen.getByLabelText('Username or email address'), 'ben');
  fireEvent.press(screen.getByText('CONFIRM'));
  if (hasLeft) fireEvent.press(screen.getByLabelText('Close'));
  // All that follows the answer at once has happened by then.
  await act(() => new Promise<void>(resolve => onAction('PASSWORD_MAILED', () => setImmediate(resolve))));
  expect(where()?.name).toBe(expected);
});
