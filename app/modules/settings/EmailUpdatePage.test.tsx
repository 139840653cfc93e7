/*
 * Plays a change of the email address through the screen, from typing to the dialog and the page
 * after it, against a faked service.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {EmailUpdatePage} from './EmailUpdatePage';

const refused = (code: number) => ({status: 400, body: {errors: [{code, text: 'No.'}]}});

// Columns: the case, what the faked answer differs in, the text shown, and the screen afterwards.
// Success moves on to 'Connected', while both failures stay on the form.
test.each([
  ['is changed', {}, 'Your email address has been updated.', 'Connected'],
  ['is taken', refused(4006), 'Email address not available', 'EmailUpdatePage'],
  ['can’t be sent', {status: 0}, 'No Internet connection', 'EmailUpdatePage'],
])('an address that %s', async (_, answer, told, next) => {
  await openSdk({method: 'POST', path: 'members/email', ...answer});
  const {where} = openScreen(EmailUpdatePage);
  fireEvent.changeText(await screen.findByLabelText('Email address'), 'ada@example.org');
  fireEvent.press(screen.getByRole('button', {name: 'CHANGE YOUR EMAIL ADDRESS'}));
  await screen.findByText(told);
  // Accepts either label, whichever button the case shows.
  fireEvent.press(screen.getByRole('button', {name: /^(ok|back)$/i}));
  await waitFor(() => expect(where()?.name).toBe(next));
});
