import {getContentLang} from '#/app/i18n';
import {AppStorage} from '#/app/services/storage';
import {openSdk} from '#/sdk/testing';
import {AppStore} from '..';
import {handle} from '../handle';
import {OptionsSubscriber} from './options';

const choose = (language: string) => handle('members').doUpdateOption({name: 'language', value: language});

beforeAll(OptionsSubscriber);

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
  await Promise.all([choose('de'), choose('fr')]);
  expect(AppStore.getState().filters.profile.FILTER_PROFILE_CONTENT_LANG).toBe(expected);
  expect([getContentLang(), AppStorage.userPreferedContentLanguage.get()]).toEqual([expected, expected]);
});
