import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {AppStore} from '#/app/store';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {OnboardingUserDataPage} from './OnboardingUserDataPage';

test('what the service could not be told is still there, and counts as told once it is', async () => {
  const isTold = () => AppStore.getState().visited.SocioDemo;
  const {answer, asked} = await openSdk({path: 'members/sociodemo', status: 502});
  const failed = () => asked().then(all => all.filter(({method}) => method === 'POST').length);
  openScreen(OnboardingUserDataPage, {fromSettings: true});
  fireEvent.changeText(await screen.findByLabelText('Your birth date'), '14071990');
  screen.unmount();
  await waitFor(async () => expect(await failed()).toBe(1));
  expect(isTold()).toBe(false);

  await answer([]);
  openScreen(OnboardingUserDataPage, {fromSettings: true});
  expect((await screen.findByLabelText('Your birth date')).props.value).toBe('14/07/1990');
  screen.unmount();
  await waitFor(() => expect(isTold()).toBe(true));
});
