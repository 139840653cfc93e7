/*
 * Checks what becomes of changes that the service hasn't been told yet: in whose name they go out,
 * on a full device, and on another phone. The first two tests share the store and the listeners of
 * `keepChanges`, which is called once, in the first; the third works on the storage alone.
 */
import {keyValue} from '#/app/platform/keyValue';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {AppStorage, clearStorage, dropChangesOfAnotherPhone} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {sendKept} from '#/sdk/core/outbox';
import {ada, openSdk} from '#/sdk/testing';
import {keepChanges} from './changes';

const accounts = {
  [ada.token]: {login: 'ada', id: ada.userId, storageKey: ''},
  ben: {login: 'ben', id: 7, storageKey: '_7'},
};
const mark = (id: number) => ({method: 'POST', address: `episodes/watched?id=${id}`});

test('each member’s changes are sent in that member’s name alone, whatever else lies there', async () => {
  const {asked} = await openSdk({path: '*', body: {}});
  // The sender reads back only entries whose method and address are text, so `null` and `{address:
  // 3}` drop out, and 1 and 2 remain.
  AppStorage.changesToSend.set(ada.userId, [null, mark(1), {address: 3}, mark(2)] as never);
  AppStorage.changesToSend.set(7, [mark(3)]);
  keepChanges();
  void AppStore.dispatch({type: 'FETCH_STORAGE_ACCOUNTS', payload: accounts});
  const sent = async () =>
    (await asked()).map(({query, headers}) => [query.id, headers['x-tellvantis-token']]);

  // Without a token no account is found, so the outbox opens without a sender and both members'
  // changes wait.
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: null});
  expect(await sent()).toEqual([]);
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: ada.token});
  await sendKept();
  expect(await sent()).toEqual([
    ['1', ada.token],
    ['2', ada.token],
  ]);
});

test('on a device that is full, lists make room for what the member marks', async () => {
  await openSdk({path: '*', body: {}});
  // `known` is still Ada's id from the test above. Without the step through `null`, `open` would
  // return early and keep the old outbox.
  for (const payload of [null, ada.token]) await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload});
  const write = keyValue.set;
  keyValue.set('persist:root', 'x'.repeat(2000));
  // Full means that `persist:root` holds 2000 characters: a write to another key is then lost
  // without an error. The sender reads back 0 changes instead of 1, empties the lists and writes
  // again.
  const set = jest.spyOn(keyValue, 'set').mockImplementation((key, value) => {
    if (key === 'persist:root' || (keyValue.get('persist:root') ?? '').length < 2000) write(key, value);
  });
  const answered = handle('shows').doMarkEpisodeAsWatched({episodeId: 12});
  expect(AppStorage.changesToSend.get(ada.userId)).toHaveLength(1);
  set.mockRestore();
  await answered;
});

test.each([
  ['the phone that made it', 'this phone', true],
  ['one that can’t tell who it is', '', true],
  ['one restored from its backup', 'the next phone', false],
])('a change is sent from %s: %s', (_, phone, isKept) => {
  const id = jest.spyOn(DeviceConfig, 'getUdid').mockReturnValue('this phone');
  dropChangesOfAnotherPhone();
  AppStorage.changesToSend.set(7, [mark(1)]);
  AppStorage.watchedSoFar.set(7, {5: null});
  AppStorage.afterSignUp.set(7, {tvTimeUserId: 3});
  clearStorage(); // also after signing out
  id.mockReturnValue(phone);
  dropChangesOfAnotherPhone();
  const {changesToSend, watchedSoFar, afterSignUp} = AppStorage;
  expect([changesToSend, watchedSoFar, afterSignUp].map(entry => entry.get(7))).toEqual(
    isKept ? [[mark(1)], {5: null}, {tvTimeUserId: 3}] : [[], {}, null],
  );
});
