import {RestError, type SocialExtra} from '#/app/services/api';
import {ApiError} from '#/sdk';
import {AppStore} from '..';

const {dispatch} = AppStore;
const user = () => AppStore.getState().user;

beforeEach(() => dispatch({type: 'USER_LOGOUT'}));

test.each([
  ['spoiler', '0', false],
  ['spoiler', '1', true],
  ['mail_hebdo', 0, false],
  ['country', 'fr', 'fr'],
  ['comment_language', 'site_locale', 'site_locale'],
])('the option %s that is answered with %j is held as %j', async (name, value, held) => {
  await dispatch({type: 'FETCH_USER', payload: {memberId: 1, member: {id: 1, login: 'ada'}}});
  await dispatch({type: 'USER_UPDATE_OPTION', payload: Promise.resolve({option: {name, value}})});
  expect(user().data?.options).toEqual({[name]: held});
});

test('a changed language creates no record for a member without one', async () => {
  await dispatch({type: 'USER_MEMBER_LOCALE', payload: Promise.resolve({member: {locale: 'en'}})});
  expect(user().data).toBeNull();
});

test.each<[string, number, number, SocialExtra | null, {isKept: boolean; asksForName: boolean}]>([
  ['a newcomer from Facebook', 400, 4004, {fbToken: 'f', fromLogin: true}, {isKept: true, asksForName: true}],
  ['a name that is taken', 400, 4004, {fbToken: 'f'}, {isKept: true, asksForName: false}],
  ['a broken service', 502, 0, null, {isKept: false, asksForName: false}],
])('a sign-up refused for %s', async (_, status, code, extra, expected) => {
  const refusal = new RestError(new ApiError(status, code, 'No.'), extra);
  await dispatch({type: 'USER_SIGNUP', payload: Promise.reject(refusal)});
  const {error, askForFacebookNickname: asksForName} = user();
  expect({isKept: error === refusal, asksForName}).toEqual(expected);
});

test('an account of Netflix counts as linked only as long as its profile is there', async () => {
  await dispatch({type: 'SYNC_NETFLIX', payload: Promise.resolve({profile: 'Ada'})});
  expect(user().netflixData).toMatchObject({enabled: true, profile: 'Ada'});
  await dispatch({type: 'DELETE_NETFLIX', payload: Promise.resolve({})});
  expect(user().netflixData).toEqual({enabled: false});
});
