import {renderHook, waitFor} from '@testing-library/react-native';
import {fakePhone} from '#/app/platform/fakePhone';
import {AppStorage} from '#/app/services/storage';
import {takeLink} from '#/app/session/restart';
import {StoreProvider} from '#/app/store';
import {useIncomingLinks} from './incomingLinks';

test('a link waits for the sign-in, also when another app comes back by an address of its own', async () => {
  AppStorage.deeplinkRestart.set('tellvantis://agenda');
  renderHook(() => useIncomingLinks(false), {wrapper: StoreProvider});
  await waitFor(() => expect(AppStorage.deeplinkRestart.get()).toBeNull());
  fakePhone.openLink('fb12://authorize#access_token=secret');
  expect(takeLink()).toBe('tellvantis://agenda');
});
