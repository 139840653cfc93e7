import {waitFor} from '@testing-library/react-native';
import {showAlert} from '#/app/platform/alert';
import {NavigationService} from '#/app/services/navigation';
import {AppStore} from '#/app/store';
import {ada, openSdk} from '#/sdk/testing';
import {askForUpdate, report} from '.';

jest.mock('#/app/platform/alert', () => ({showAlert: jest.fn()}));

const texts = () => Object.values(jest.mocked(showAlert).mock.lastCall?.[0] ?? {}).join();
const confirm = (typed = '') => jest.mocked(showAlert).mock.lastCall?.[0].buttons?.at(-1)?.onPress?.(typed);

test.each([
  ['is taken', {}, 'has been received'],
  ['was sent before', {status: 400, body: {errors: [{code: 4100, text: 'No.'}]}}, 'already'],
  ['can’t be sent', {status: 0}, 'try again later'],
])('a wish for an update that %s', async (_, rule, outcome) => {
  await openSdk({path: 'reports/update', ...rule});
  askForUpdate({id: 1, type: 'show'}, 'Really?');
  await confirm();
  expect(texts()).toContain(outcome);
});

const signIn = (payload: string | null) => AppStore.dispatch({type: 'USER_AUTOLOGIN', payload});
beforeEach(() => signIn(ada.token));

test('a visitor is asked in before anything else', () => {
  void signIn(null);
  const navigate = jest.spyOn(NavigationService, 'navigate');
  jest.mocked(showAlert).mockClear();
  report({targetId: 1, type: 'comment'}, 'this comment');
  expect(navigate).toHaveBeenCalledWith('WelcomePage', {modal: true});
  expect(showAlert).not.toHaveBeenCalled();
});

test('a report without a reason isn’t sent, but asked for again', async () => {
  const {asked} = await openSdk();
  report({targetId: 1, type: 'show'}, 'this show');
  const question = texts();
  confirm('  ');
  expect(texts()).toBe(question);
  expect(await asked()).toEqual([]);
});

test('a report reaches the service before anybody is thanked for it', async () => {
  const {asked} = await openSdk();
  report({targetId: 1, type: 'show'}, 'this show');
  await confirm('Its poster is another show’s.');
  await waitFor(() => expect(texts()).toContain('has been received'));
  expect(await asked()).toMatchObject([
    {
      method: 'POST',
      path: 'reports/report',
      query: {target_id: '1', reason: 'Its poster is another show’s.'},
    },
  ]);
});
