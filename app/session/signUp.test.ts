/*
 * Drives `signUp` and `completeSignUp` against a service opened by `openSdk`, and judges them by
 * the requests it was asked, what the phone keeps and what they resolve with. A rule given to
 * `openSdk` makes a path slow, refuse or fail. The clock is faked, so pauses end when a test moves
 * it. Storage and the chosen picture are cleared before each test, but the store stays the same
 * one throughout.
 */
import {showAlert} from '#/app/platform/alert';
import {AppStorage, clearStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {attempt} from '#/app/store/handle';
import {StorageSyncSubscriber} from '#/app/store/subscribers/storageSync';
import {ApiSdk} from '#/sdk';
import {errorCodes} from '#/sdk/core/errors';
import {openSdk} from '#/sdk/testing';
import {completeSignUp, signUp} from './signUp';

jest.mock('#/app/platform/alert', () => ({showAlert: jest.fn()}));

const zoe = {login: 'zoe', email: 'zoe@example.com', country: 'be', wantsNewsletters: true};
const byPassword = {password: 'Popcorn!24'};
const kept = () => [AppStorage.token.get(), AppStorage.login.get()];

beforeAll(StorageSyncSubscriber);
beforeEach(() => {
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate']});
  clearStorage();
  // `signUp` takes the picture from the store, so one left by an earlier test would be sent for
  // the next member.
  void AppStore.dispatch({type: 'ADD_AVATAR', payload: null});
});

async function wait<T>(work: Promise<T>) {
  // After a sign-up by password, 3000 ms pass before the later steps. Moving the clock by 5000
  // gets past that pause, with 2000 to spare for them.
  await jest.advanceTimersByTimeAsync(5000);
  return work;
}

test('a new member is signed in, and gets the letters they wanted', async () => {
  const {asked} = await openSdk();
  const {answer} = await wait(signUp(zoe, byPassword));
  expect(kept()).toEqual([answer?.token, 'zoe']);
  const requests = await asked();
  expect(requests[0]).toMatchObject({
    path: 'members/signup',
    body: {login: 'zoe', country: 'be', locale: 'en'},
  });
  expect(JSON.stringify(requests[0])).not.toContain(byPassword.password);
  const options = requests.filter(({path}) => path === 'members/option').map(({query}) => query);
  expect(options).toEqual([
    {name: 'mail_hebdo', value: '1'},
    {name: 'mail_mois', value: '1'},
  ]);
});

test('once there is an account, a slow service keeps nobody from going on', async () => {
  // Six of these 60 seconds pass below, so the answer can't have come: the sign-up must have
  // stopped waiting by itself.
  await openSdk({path: 'members/infos', delay: 60_000});
  const joined = jest.fn();
  void signUp(zoe, {facebook: {fbToken: 'fb-zoe'}}).then(joined);
  await jest.advanceTimersByTimeAsync(6000);
  expect(joined).toHaveBeenCalled();
});

test.each([
  ['the same name', zoe],
  ['another name', {...zoe, login: 'zoe.k'}],
])(
  'who joins again with %s, since the first answer was lost, is in the account that it opened',
  async (_, again) => {
    const {asked} = await openSdk();
    // The app ended before it came.
    await attempt('account').doSignUp({...zoe, ...byPassword, locale: 'en'});
    const {answer} = await wait(signUp(again, byPassword));
    expect(answer?.user.login).toBe('zoe');
    // The login kept is the account's, not the form's: 'zoe' even when 'zoe.k' was typed.
    expect(kept()).toEqual([answer?.token, 'zoe']);
    expect((await asked()).map(({path}) => path)).toContain('members/option');
  },
);

// Neither half is enough. Ada's name and password with Zoe's address are refused, and so is Ada's
// address with another password. Her address and password together let one in, as the last test
// shows.
test.each([
  ['name, whose password is the same', {...zoe, login: 'ada'}, byPassword, errorCodes.loginTaken],
  ['address', {...zoe, email: 'ada@mail.example'}, {password: 'Popcorn!25'}, errorCodes.emailTaken],
])('somebody else’s %s is refused, and changes nothing on the device', async (_, member, proof, reason) => {
  const {asked} = await openSdk();
  const {answer, refusal} = await wait(signUp(member, proof));
  expect([answer, refusal?.errorCode]).toEqual([undefined, reason]);
  expect(kept()).toEqual([null, null]);
  expect((await asked()).map(({path}) => path)).toEqual(['members/signup', 'members/auth']);
});

test('on a line that breaks again, nobody hears that their own name is taken', async () => {
  // The name may be taken by the member's own lost attempt. While that can't be checked, the
  // result has neither answer nor refusal.
  await openSdk({path: 'members/auth', status: 0});
  expect(await wait(signUp({...zoe, login: 'ada'}, byPassword))).toEqual({});
});

test('a history from elsewhere is linked even if the picture is refused', async () => {
  void AppStore.dispatch({type: 'ADD_AVATAR', payload: 'data:image/png;base64,AAAA'});
  const {asked} = await openSdk({
    path: 'members/avatar',
    status: 400,
    body: {errors: [{code: 1, text: 'Too large.'}]},
  });
  await wait(signUp({...zoe, tvTimeUserId: 7030}, {facebook: {fbToken: 'fb-zoe'}}));
  expect(await asked()).toContainEqual(expect.objectContaining({path: 'sync/tvtime', body: {user_id: 7030}}));
});

test('a link that fails can be tried again', async () => {
  jest
    .mocked(showAlert)
    .mockImplementation(({buttons}) => buttons?.find(({text}) => text === 'Retry')?.onPress?.(''));
  // The rule holds for one request. A 500 is no refusal, so the member is asked, and the mocked
  // alert presses Retry at once.
  const {asked} = await openSdk({path: 'sync/tvtime', status: 500, times: 1});
  await wait(signUp({...zoe, tvTimeUserId: 7030}, {facebook: {fbToken: 'fb-zoe'}}));
  expect((await asked()).filter(({path}) => path === 'sync/tvtime').map(({status}) => status)).toEqual([
    500, 200,
  ]);
});

test('an app that ends right after joining loses nothing: the next start of that member sends the rest', async () => {
  void AppStore.dispatch({type: 'ADD_AVATAR', payload: 'data:image/png;base64,AAAA'});
  const {asked, answer} = await openSdk({path: 'sync/tvtime', status: 500});
  void signUp({...zoe, tvTimeUserId: 7030}, byPassword);
  // Still within the 3000 ms pause, so nothing has followed the sign-up itself. What was chosen is
  // on the phone already.
  await jest.advanceTimersByTimeAsync(1000);
  expect((await asked()).map(({path}) => path)).toEqual(['members/signup']);

  // Stands for the end of the app: without its timer, the first sign-up never goes on.
  jest.clearAllTimers();
  const [token, {id: userId}] = Object.entries(AppStore.getState().accounts).at(-1) ?? ['', {id: 0}];
  void AppStore.dispatch({type: 'ADD_AVATAR', payload: null});
  // Somebody else joins in between. What is left to send is kept by user id, so theirs must not
  // replace it.
  await wait(signUp({...zoe, login: 'yan', email: 'yan@example.com'}, {facebook: {fbToken: 'fb-yan'}}));
  ApiSdk.setUser({token, userId});
  await wait(completeSignUp());
  await answer([]);
  await wait(completeSignUp());
  await wait(completeSignUp());
  // Yan's letters are requested too, so the requests are told apart by token. The first run sends
  // both options, the picture and a link that fails; the second sends the link alone; the third
  // finds nothing left.
  const told = (await asked())
    .filter(({headers}) => headers['x-tellvantis-token'] === token)
    .map(({path}) => path);
  expect(told.filter(path => path === 'members/option')).toHaveLength(2);
  expect(told.filter(path => path === 'members/avatar')).toHaveLength(1);
  expect(told.filter(path => path === 'sync/tvtime')).toHaveLength(2);
});

test('who joins with an account that they have had for long keeps the letters that they get', async () => {
  const {asked} = await openSdk();
  // For a new account, false would be sent as 0. This one follows titles already, so the choice is
  // dropped before anything is sent.
  const again = {...zoe, email: 'ada@mail.example', wantsNewsletters: false};
  const {answer} = await wait(signUp(again, byPassword));
  expect(answer?.user.login).toBe('ada');
  expect((await asked()).map(({path}) => path)).not.toContain('members/option');
});
