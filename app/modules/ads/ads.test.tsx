import {act, render, screen} from '@testing-library/react-native';
import type {ReactElement} from 'react';
import {fakePhone} from '#/app/platform/fakePhone';
import type {MemberRecord} from '#/app/services/storage';
import {AppStore, StoreProvider} from '#/app/store';
import {ApiSdk} from '#/sdk';
import {AdBanner, AdInterstitial} from '.';

type Known = Pick<MemberRecord, 'id' | 'ads'>;
function renderFor(member: Known | null, element: ReactElement) {
  void AppStore.dispatch({type: 'USER_LOGOUT'});
  void AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: member && 'token'});
  ApiSdk.setUser({token: member && 'token', userId: member?.id});
  if (member) void AppStore.dispatch({type: 'MEMBER_RESTORED', payload: {...member, login: 'ada'}});
  return render(<StoreProvider>{element}</StoreProvider>);
}

test.each<[string, Known | null, boolean]>([
  ['a visitor', null, true],
  ['a founding member', {id: 1_000_000, ads: {'fiche-film': true}}, false],
  ['a member without a word from the service', {id: 1_000_001}, false],
  ['a member with ads on this page', {id: 1_000_001, ads: {'fiche-film': true}}, true],
  ['a member with ads elsewhere', {id: 1_000_001, ads: {home: true, sticky: true}}, false],
])('%s: ads are shown as the service decides', (_, member, isShown) => {
  renderFor(member, <AdBanner view="fiche-film" target="Mobile_Pos1" />);
  expect(screen.queryByTestId(/fiche-film/) !== null).toBe(isShown);
});

test('every fifth page shows a full-screen ad, unless the member has left it', async () => {
  const open = () => renderFor(null, <AdInterstitial view="fiche-film" />);
  const {fullScreenAds} = fakePhone.recorded;
  open().unmount();
  await act(async () => {});
  expect(fullScreenAds).toHaveLength(0);

  for (let page = 2; page <= 6; page++) {
    const {unmount} = open();
    await act(async () => {});
    expect(fullScreenAds).toHaveLength(page === 6 ? 1 : 0);
    unmount();
  }
});
