/*
 * Sends member options and the Netflix link through the action handlers to a stubbed service and
 * reads the result from the shared store. A value is checked twice: as held once the service takes
 * it, and as left after a later request is refused. Each case starts from a logout.
 */
import {ApiSdk} from '#/sdk';
import {getUser} from '#/sdk/members/selectors';
import {openSdk} from '#/sdk/testing';
import {AppStore} from '..';
import {handle} from '../handle';

const {dispatch} = AppStore;
const options = () => getUser(AppStore.getState())?.options;

beforeEach(() => dispatch({type: 'USER_LOGOUT'}));

test.each([
  ['spoiler', '0', false],
  ['spoiler', '1', true],
  ['mail_hebdo', 0, false],
  ['country', 'fr', 'fr'],
  ['comment_language', 'site_locale', 'site_locale'],
])('the option %s that is set to %j is held as %j, until it is refused', async (name, value, held) => {
  const {answer} = await openSdk({path: '*', body: {}});
  // The record is stored under the id that the client has, so that getUser finds it.
  const memberId = Number(ApiSdk.user.userId);
  await dispatch({type: 'FETCH_USER', payload: {memberId, member: {id: memberId, login: 'ada'}}});
  await handle('members').doUpdateOption({name, value});
  expect(options()).toEqual({[name]: held});

  await answer([{path: '*', status: 400, body: {errors: [{code: 1, text: 'No.'}]}}]);
  // The refused value has to differ from the held one, or the check below would prove nothing: a
  // held false gets '1', 'fr' gets 'other'.
  await handle('members').doUpdateOption({name, value: held === false ? '1' : 'other'});
  expect(options()).toEqual({[name]: held});
});

test('an account of Netflix counts as linked only as long as its profile is there', async () => {
  const {answer} = await openSdk({path: 'sync/netflix', body: {profile: 'Ada'}});
  const netflix = () => AppStore.getState().sync.netflix;
  await handle('sync').doFetchNetflix();
  expect(netflix()).toEqual({enabled: true, profile: 'Ada'});
  await answer([{path: 'sync/netflix', body: {}}]);
  await handle('sync').doUnlinkNetflix();
  expect(netflix()?.enabled).toBe(false);
});
