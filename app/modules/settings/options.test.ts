/*
 * Makes two choices before either is answered, and checks which language is left showing and how
 * many alerts appear.
 */
import {showAlert} from '#/app/platform/alert';
import {openSdk} from '#/sdk/testing';
import {saveOption} from './options';

jest.mock('#/app/platform/alert', () => ({showAlert: jest.fn()}));

test.each([
  [[400, 200], 'fr', 0],
  [[200, 400], 'de', 1],
  [[400, 400], 'en', 1],
])('of two quick choices that are answered %j, %s counts', async (answers, expected, alerts) => {
  // The mock is shared by the cases, so its calls are cleared.
  jest.mocked(showAlert).mockClear();
  await openSdk(
    ...answers.map(status => ({
      path: 'members/option',
      method: 'POST',
      status,
      times: 1,
      body: status === 200 ? {} : {errors: [{code: 1, text: 'No.'}]},
    })),
  );
  // Choosing "de" remembers "en", and choosing "fr" remembers "de". When both fail, "en" must
  // return.
  let shown = 'en';
  function choose(language: string) {
    const before = shown;
    shown = language;
    return saveOption('language', language, () => {
      shown = before;
    });
  }
  await Promise.all([choose('de'), choose('fr')]);
  expect(shown).toBe(expected);
  expect(showAlert).toHaveBeenCalledTimes(alerts);
});
