/*
 * Checks that the settings shown, the language of titles and the first day of the week agree with
 * the member's options while changes are pending, taken or refused. The subscriber is registered
 * once, and a stubbed service decides how each change ends.
 */
import {getContentLang, getCurrentFirstWeekDay, setFirstWeekDay} from '#/app/i18n';
import {AppStorage} from '#/app/services/storage';
import {ada, openSdk} from '#/sdk/testing';
import {AppStore} from '..';
import {handle} from '../handle';
import {OptionsSubscriber} from './options';

const choose = (language: string) => handle('members').doUpdateOption({name: 'language', value: language});

beforeAll(OptionsSubscriber);

test('a new phone shows and uses what the service has, but for newsletters that were just ended', async () => {
  await openSdk();
  const {doFetchUser, doUpdateOption} = handle('members');
  await doFetchUser();
  const options = {notification_news: false, mail_hebdo: true, mail_mois: true, language: 'it'};
  const member = {id: ada.userId, login: 'ada', options};
  // The record that comes meanwhile doesn't know it yet.
  const ends = ['mail_hebdo', 'mail_mois'].map(name => doUpdateOption({name, value: 0}));
  await AppStore.dispatch({type: 'FETCH_USER', payload: {memberId: ada.userId, member}});
  const {profile} = AppStore.getState().filters;
  expect([profile.FILTER_PROFILE_NOTIF_NEWS, profile.FILTER_PROFILE_NEWSLETTERS]).toEqual([false, false]);
  expect([profile.FILTER_PROFILE_CONTENT_LANG, getContentLang()]).toEqual(['it', 'it']);
  await Promise.all(ends);
  expect(AppStore.getState().filters.profile.FILTER_PROFILE_NEWSLETTERS).toBe(false);
});

test('the week keeps its first day when a country is refused', async () => {
  const choice = {name: 'country', value: 'us'};
  // The refusal is used up by the first request, so the same choice is taken the second time and
  // moves the week from 6 to 0.
  await openSdk({path: 'members/option', status: 400, body: {errors: [{code: 1, text: 'No.'}]}, times: 1});
  setFirstWeekDay(6, true);
  await handle('members').doUpdateOption(choice);
  expect(getCurrentFirstWeekDay()).toBe(6);
  await handle('members').doUpdateOption(choice);
  expect(getCurrentFirstWeekDay()).toBe(0);
});

// English is the starting point, then German and French are chosen. A refused French falls back to
// German if that was taken, and to English if neither was.
test.each([
  [[400, 200], 'fr'],
  [[200, 400], 'de'],
  [[400, 400], 'en'],
])('of two quick choices that are answered %j, %s counts everywhere', async (answers, expected) => {
  await openSdk();
  await choose('en');
  await openSdk(
    ...answers.map(status => ({
      path: 'members/option',
      method: 'POST',
      status,
      times: 1,
      body: status === 200 ? {} : {errors: [{code: 1, text: 'No.'}]},
    })),
  );
  // Both choices are made before either is answered, so a refusal of the first must not undo the
  // second.
  await Promise.all([choose('de'), choose('fr')]);
  expect(AppStore.getState().filters.profile.FILTER_PROFILE_CONTENT_LANG).toBe(expected);
  expect([getContentLang(), AppStorage.userPreferedContentLanguage.get()]).toEqual([expected, expected]);
});
