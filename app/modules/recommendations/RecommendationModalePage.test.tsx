import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {fakePhone} from '#/app/platform/fakePhone';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {openScreen} from '#/app/testing';
import type {Show} from '#/sdk/shows/types';
import {ada, openSdk} from '#/sdk/testing';
import {RecommendationModalePage} from './RecommendationModalePage';

jest.mock('#/app/platform/restart');

test('whoever has services but no show gets back to the question that came first', async () => {
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: ada.token});
  await openSdk({path: 'shows/member', body: {shows: []}});
  await handle('platforms').doFetchPlatformsServices();
  openScreen(RecommendationModalePage);
  const [first, second] = await screen.findAllByRole('checkbox');
  for (const show of [first, second]) fireEvent.press(show as never);
  fireEvent.press(screen.getByRole('button', {name: 'Next'}));
  expect(screen.getByLabelText('3 / 3')).toBeTruthy();
  act(() => fakePhone.goBack());
  expect(screen.getByLabelText('2 / 3')).toBeTruthy();
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: null});
});

test('a visitor begins their run with what they added before, liked, and found', async () => {
  await openSdk({path: 'shows/interests', body: {shows: [{id: 9002, title: 'Found'}]}});
  const add = (id: number) =>
    act(async () => AppStore.dispatch({type: 'WELCOME_ADD_SHOW', payload: {id, title: ''} as Show}));
  await add(9001);
  openScreen(RecommendationModalePage);
  const press = async (name: string) => fireEvent.press(await screen.findByRole('button', {name}));
  await press('Do not sort by platforms');
  for (const show of (await screen.findAllByRole('checkbox')).slice(0, 2)) fireEvent.press(show);
  await press('Next');
  fireEvent.press((await screen.findAllByRole('radio'))[0] as never);
  await press('Next');
  await screen.findByRole('button', {name: 'Add'});
  // On the show's own page.
  await add(9002);
  screen.getByRole('button', {name: 'Added'});
  await press('Add your shows');
  const picked = () => Object.keys(AppStorage.onboardingData.get('')?.shows ?? {});
  await waitFor(() => expect(picked()).toHaveLength(4));
  expect(picked()).toEqual(expect.arrayContaining(['9001', '9002']));
});
