/*
 * Plays a member who unticks a service, leaves the platforms page, returns and confirms, then
 * compares what they subscribe to with what they had before.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {openScreen} from '#/app/testing';
import {sendKept} from '#/sdk/core/outbox';
import {ada, openSdk} from '#/sdk/testing';
import {OnboardingPlatformsPage} from './platforms';

async function getSubscribed() {
  const answer = await handle('platforms').doFetchPlatformsServices();
  return answer?.payload.services.filter(({subscribed}) => subscribed).map(({name}) => name) ?? [];
}

test('a member loses only the service that they untick, though the ticks and the service may be late', async () => {
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: ada.token});
  const {asked} = await openSdk({path: 'platforms/service', status: 0, times: 1});
  const [first = '', ...others] = await getSubscribed();
  openScreen(OnboardingPlatformsPage);
  // The list is already in the store, so the page skips its load and shows no ticks yet. The first
  // press therefore ticks, and the second unticks and records the id.
  for (const _ of ['ticked', 'unticked']) fireEvent.press(screen.getByText(first));
  // They look at the page before it, and come back.
  screen.unmount();
  // The unticked ids live in the page's module, so they outlast the page that was closed.
  openScreen(OnboardingPlatformsPage);
  fireEvent.press(screen.getByTestId('OnboardingView_addPlatforms_confirmButton'));
  await waitFor(async () => expect((await asked()).map(({method}) => method)).toContain('DELETE'));
  await sendKept(); // in vain
  await sendKept();
  // With no others, the next check would pass even if every service had been lost.
  expect(others).not.toEqual([]);
  expect(await getSubscribed()).toEqual(others);
  // Nobody is asked for the same again at the next start.
  expect(AppStorage.platformsFeatureCheck.get()).toBe(false);
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: null});
});
