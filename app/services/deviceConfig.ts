/*
 * Answers questions about the build and the device through one object. Settings of the build go
 * through `required`, which throws for an absent one, except the crash address and the flag for
 * normal builds, which have a fallback. Keys and app ids are picked by platform, and the language
 * is worked out from the device's first locale.
 */
import {type BuildConfig, buildConfig} from '#/app/platform/buildConfig';
import {device} from '#/app/platform/device';
import {platformKind} from '#/app/platform/kind';

type Setting = keyof BuildConfig;

/**
 * Leaves `undefined` out of the setting's type, so callers need no check of their own.
 */
function required<S extends Setting>(setting: S) {
  // The name has to be there, whatever its value: `false`, 0 or an empty text is returned as it
  // is.
  if (!(setting in buildConfig)) {
    throw new Error(`You must define a ${setting} parameter in config/production.config.json.`);
  }
  return buildConfig[setting] as Exclude<BuildConfig[S], undefined>;
}

/**
 * Settled once, when the module loads. A platform other than `android` takes the iOS settings.
 */
const isAndroid = platformKind === 'android';
/**
 * Codes that are returned unchanged. `pt` serves Portuguese outside Brazil, which
 * `getDeviceLocale` handles before it looks here.
 */
const ownLanguages = ['fr', 'de', 'es', 'en', 'pt', 'it', 'nl', 'pl'];
/**
 * The app has no texts in these, so the region decides between Spanish and French.
 */
const languagesOfSpain = ['ca', 'gl', 'eu'];

/**
 * The build's settings and the device's facts, read when asked for: a build without a setting fails where it is needed.
 */
export const DeviceConfig = {
  getServerHost: () => required('SERVER_HOST'),
  getApiKey: () => required(isAndroid ? 'API_KEY_ANDROID' : 'API_KEY_IOS'),
  getSecretApiKey: () => required(isAndroid ? 'API_KEY_ANDROID_SECRET' : 'API_KEY_IOS_SECRET'),
  getApiVersion: () => required('API_VERSION'),
  getAppId: () => required(isAndroid ? 'APP_ID_ANDROID' : 'APP_ID_IOS'),

  getSiteHost: () => required('SITE_HOST'),
  getSiteDomain: () => required('SITE_DOMAIN'),
  getRadioHost: () => required('RADIO_HOST'),
  getRadioStreamHost: () => required('RADIO_STREAM_HOST'),
  getYouTubeHost: () => required('YOUTUBE_HOST'),
  getYouTubeImageHost: () => required('YOUTUBE_IMAGE_HOST'),
  getDailymotionHost: () => required('DAILYMOTION_HOST'),
  getDailymotionPlayerHost: () => required('DAILYMOTION_PLAYER_HOST'),
  getVideoStreamHost: () => required('VIDEO_STREAM_HOST'),
  getTweetScriptUrl: () => required('TWEET_SCRIPT_URL'),
  getStaticHost: () => required('STATIC_HOST'),
  getAvatarHost: () => required('AVATAR_HOST'),
  getImageServerHost: () => required('IMAGE_SERVER_HOST'),
  getImageSigningKey: () => required('IMAGE_SIGNING_KEY'),
  getMovieDatabaseHost: () => required('MOVIE_DATABASE_HOST'),
  getIpEchoUrl: () => required('IP_ECHO_URL'),
  getFacebookPageId: () => required('FACEBOOK_PAGE_ID'),
  getFacebookPage: () => required('FACEBOOK_PAGE'),
  getInstagramAccount: () => required('INSTAGRAM_ACCOUNT'),
  getDiscordUrl: () => required('DISCORD_URL'),
  getBrowserExtensionUrl: () => required('BROWSER_EXTENSION_URL'),

  getTypeSenseHost: () => required('TYPESENSE_HOST'),
  getTypeSenseAPIKey: () => required('TYPESENSE_API_KEY'),
  getAmplitudeAPIKey: () => required('AMPLITUDE_API_KEY'),
  getOneSignalAppId: () => required('ONE_SIGNAL_APP_ID'),
  getTwitterKey: () => required('TWITTER_KEY'),
  getTwitterSecret: () => required('TWITTER_SECRET'),
  getAdNetworkCode: () => required('AD_NETWORK_CODE'),
  getAdSiteHost: () => required('AD_SITE_HOST'),
  // Null instead of an error, so that a build without this setting can still run
  // `CrashReporter.install`.
  getSentryDSN: (): string | null => buildConfig.SENTRY_DSN ?? null,

  getAdUserID: () => required('AD_USER_ID'),
  getEditoLanguages: () => required('EDITO_LANGUAGES'),
  /** Members who see a home with a test article. */
  getIsHomeTester: (memberId: number) => (required('HOME_TESTER_IDS') as string[]).includes(String(memberId)),
  // The ids are texts, so 12 is turned into `'12'` before the search. Entries are compared whole:
  // 1 doesn't match `'12'`.
  getIsAdmin: (memberId: number | string) => required('ADMIN_IDS').includes(String(memberId)),

  /**
   * False only in builds for automated screen tests, which go without ads, sounds, endless animations, rating prompts
   * and the portrait lock.
   */
  isNormalBuild: () => buildConfig.TEST_DISABLED ?? true,

  getUdid: device.id,
  // Read from `device` at each call, whereas `getUdid` and `getDeviceCountry` take over the
  // device's own member once, when this object is built.
  getVersion: () => device.version,
  getBuildNumber: () => device.buildNumber,
  getDeviceVersion: () => device.systemVersion,
  getDeviceModel: () => device.model,
  getUserAgent: device.userAgent,
  isTablet: device.isTablet,
  hasSystemFace: () => device.hasSystemFace,

  /** The first language that the member prefers, as far as the app speaks it: "fr", "pt-br". */
  getDeviceLocale() {
    // With no locale at all, both are undefined and the answer is `en`.
    const {language, region} = device.locales()[0] ?? {};
    if (!language) return 'en';
    // Has to come before the list, which contains plain `pt`: otherwise "pt-BR" would end as `pt`,
    // as "pt-PT" does.
    if (language === 'pt' && region === 'BR') return 'pt-br';
    if (ownLanguages.includes(language)) return language;
    // "ca-ES" gives `es`; "ca-FR" gives `fr`, and so does `ca` without a region.
    if (languagesOfSpain.includes(language)) return region === 'ES' ? 'es' : 'fr';
    return 'en';
  },
  getDeviceCountry: device.country,
};
