import {act, fireEvent, screen} from '@testing-library/react-native';
import {fakePhone} from '#/app/platform/fakePhone';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {openScreen} from '#/app/testing';
import {ada, openSdk} from '#/sdk/testing';
import {RecommendationModalePage} from './RecommendationModalePage';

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
