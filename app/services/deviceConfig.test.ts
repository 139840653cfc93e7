/*
 * Checks how the app's language follows from the device's locale, and how settings of the build
 * are read, be they absent, different by phone or lists of ids.
 */
import {buildConfig} from '#/app/platform/buildConfig';
import {device} from '#/app/platform/device';
import {platformKind} from '#/app/platform/kind';
import {DeviceConfig} from './deviceConfig';

test.each([
  ['fr-CA', 'fr'],
  ['pt-BR', 'pt-br'],
  ['pt-PT', 'pt'],
  ['ca-ES', 'es'],
  ['ca-FR', 'fr'],
  ['eu-FR', 'fr'],
  ['ja-JP', 'en'],
  ['', 'en'],
])('a device that prefers "%s" gets the app in %s', (tag, language) => {
  const [first = null, region = null] = tag.split('-');
  jest.spyOn(device, 'locales').mockReturnValue(tag ? [{language: first, region}] : []);
  expect(DeviceConfig.getDeviceLocale()).toBe(language);
});

test('a missing setting of the build throws where it is needed', () => {
  // `replaceProperty` refuses a property that doesn't exist, so the flag is replaced first and
  // deleted afterwards.
  jest.replaceProperty(buildConfig, 'TEST_DISABLED', false);
  expect(DeviceConfig.isNormalBuild()).toBe(false);
  delete buildConfig.TEST_DISABLED;
  expect(DeviceConfig.isNormalBuild()).toBe(true);
  delete buildConfig.SERVER_HOST;
  // The getter is handed over uncalled, since `toThrow` has to call it to catch the error.
  expect(DeviceConfig.getServerHost).toThrow(
    'You must define a SERVER_HOST parameter in config/production.config.json.',
  );
});

test('each phone has its own keys, and administrators are known by number or text', () => {
  Object.assign(buildConfig, {API_KEY_IOS: 'ios', API_KEY_ANDROID: 'android', ADMIN_IDS: ['12']});
  // The keys are named after the platforms, so this holds on either phone.
  expect(DeviceConfig.getApiKey()).toBe(platformKind);
  expect([12, '12', 1].map(DeviceConfig.getIsAdmin)).toEqual([true, true, false]);
});
