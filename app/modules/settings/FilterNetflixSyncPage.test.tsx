/*
 * Follows the link with Netflix through its two screens, with the SDK's test service behind them.
 * The first test goes from the login to the list of profiles, the second from the list to the page
 * below it. Each meets a failure first and then tries again on the same screen.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {FilterNetflixSyncPage} from './FilterNetflixSyncPage';
import {NetflixLogin} from './NetflixLogin';

const press = (name: RegExp) => fireEvent.press(screen.getByRole('button', {name}));

test('a wrong password leads nowhere, and the right one to the profiles', async () => {
  await openSdk();
  const {where} = openScreen(NetflixLogin);
  const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
  type('Netflix email address', 'ada@example.org');
  type('Netflix password', 'wrong');
  press(/^login$/i);
  await screen.findByText(/^we were unable to connect to your account/i);
  press(/retry/i);
  // The blanks around the password belong to the test: the login has to succeed with them.
  type('Netflix password', ' secret ');
  press(/^login$/i);
  await waitFor(() => expect(where()?.name).toBe('FilterNetflixSyncPage'));
  expect(where()?.params).toMatchObject({cookie: 'session of ada@example.org'});
});

test('the chosen profile is linked, and the page stays until the service has it', async () => {
  // Only the first POST fails, so the second press can succeed with the same input.
  const {asked} = await openSdk({method: 'POST', path: 'sync/netflix', status: 500, times: 1});
  const profiles = [
    {guid: 'A', name: 'Living room'},
    {guid: 'B', name: 'Kids'},
  ];
  const {where} = openScreen(FilterNetflixSyncPage, {cookie: 'session', profiles});
  // Nothing is chosen yet, so this press must send nothing. A request from here would be a third
  // one in the list at the end.
  press(/^sync/i);
  fireEvent.press(screen.getByText('Kids'));
  press(/^sync/i);
  await screen.findByText('OK');
  expect(where()?.name).toBe('FilterNetflixSyncPage');
  press(/^ok$/i);
  // Waits until the button is no longer busy with the failed request before it presses again.
  fireEvent.press(await screen.findByRole('button', {name: /^sync/i, busy: false}));
  await waitFor(() => expect(where()?.name).toBe('Connected'));
  const sent = (await asked()).map(({query}) => query);
  const profile = {cookie: 'session', guid: 'B', profile: 'Kids'};
  // One entry for the failed request and one for the repeated one, which shows that the choice
  // outlived the failure.
  expect(sent).toEqual([profile, profile]);
});
