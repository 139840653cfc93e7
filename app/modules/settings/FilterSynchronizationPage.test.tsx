/*
 * Covers the linking of other services from two sides. The first test opens the Netflix and TV
 * Time pages of a linked member whose first fetch fails, and the second goes through the TV Time
 * search in the onboarding, as a visitor and as a member.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {NavigationService} from '#/app/services/navigation';
import {AppStore} from '#/app/store';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {FilterNetflixPage} from './FilterNetflixPage';
import {FilterSynchronizationPage} from './FilterSynchronizationPage';
import {FilterTVTimePage} from './FilterTVTimePage';

test.each([
  [
    'Netflix',
    () => openScreen(FilterNetflixPage),
    {path: 'sync/netflix', body: {profile: 'Kids'}},
    /^unsync this profile$/i,
  ],
  [
    'TV Time',
    () => openScreen(FilterTVTimePage),
    {path: 'sync/tvtime', body: {user_id: 7}},
    /^unsync tv time$/i,
  ],
])('whoever has linked %s is never told to do so', async (_, open, linked, unlink) => {
  // The first request gets a 500 and later ones the existing link, which is why a retry button can
  // be awaited below.
  await openSdk({path: linked.path, status: 500, times: 1}, linked);
  open();
  fireEvent.press(await screen.findByRole('button', {name: /^retry$/i}));
  // Exactly one button may remain. An offer to link beside the unsync button would make it two.
  await waitFor(() => expect(screen.getAllByRole('button').length).toBe(1));
  screen.getByRole('button', {name: unlink});
});

test.each([
  ['a visitor brings their history along to the registration', false],
  ['whoever closed the app while the account was created links it at once', true],
])('%s', async (_, isMember) => {
  const {asked} = await openSdk();
  // The token decides which case the page sees, so it is put into the store before the screen
  // opens.
  void AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: isMember ? 'token' : null});
  const resetAt = jest.spyOn(NavigationService, 'resetAt');
  const {where} = openScreen(FilterSynchronizationPage, {fromOnboarding: true});
  fireEvent.press(screen.getByText('TV Time'));
  fireEvent.changeText(screen.getByTestId('TVTimeView_usernameField'), 'ada');
  fireEvent.press(screen.getByTestId('TVTimeView_submitButton'));
  fireEvent.press(await screen.findByRole('radio'));
  fireEvent.press(screen.getByText('CONFIRM'));

  if (isMember) await waitFor(() => expect(resetAt).toHaveBeenCalledWith('WelcomePlatformsPage'));
  else await waitFor(() => expect(where()?.name).toBe('RegisterPage'));
  const links = (await asked()).filter(({method, path}) => method === 'POST' && path === 'sync/tvtime');
  // A member's choice is posted once. A visitor's choice is posted not at all, as it only travels
  // on to the registration.
  expect(links).toHaveLength(isMember ? 1 : 0);
});
