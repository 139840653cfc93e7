// Expo hands this file to Node 20 as it stands: plain JavaScript, without types and without imports of our own.

import {existsSync, readFileSync} from 'node:fs';
import {
  createRunOncePlugin,
  withAndroidManifest,
  withMainActivity,
  withPodfile,
} from 'expo/config-plugins.js';

const folder = `${import.meta.dirname}/config`;
const local = `${folder}/local.json`;

// A real build lays its own settings over the committed ones, from the environment or from a file outside git.
const own = JSON.parse(
  process.env.TELLVANTIS_CONFIG ?? (existsSync(local) ? readFileSync(local, 'utf8') : '{}'),
);
const committed = JSON.parse(readFileSync(`${folder}/production.config.json`, 'utf8'));
const settings = {...committed, ...own};

// Xcode and Gradle read the settings again, and make the bundle of a release by this command. `npm run ios` and `npm
// run android` make it by themselves, so they can also try a release with the local service.
const isRelease = process.argv.includes('export:embed') && process.env.NODE_ENV === 'production';
if (isRelease && new URL(settings.SERVER_HOST).hostname === 'localhost') {
  throw new Error(
    'This release would look for the service on the phone itself. Its settings must be there for the build too: in config/local.json, or in TELLVANTIS_CONFIG.',
  );
}

// A phone takes along what the app reads, which the committed file names, but not the other phone's keys. Xcode and
// Gradle ask for it by this script of Expo's; the browser plays both phones.
const isForPhone = process.argv[1]?.endsWith('getAppConfig.js');
const otherPhone = process.env.PLATFORM_NAME ? 'ANDROID' : 'IOS';
const taken = Object.entries(own).filter(
  ([name]) => name in committed && !(isForPhone && name.split('_').includes(otherPhone)),
);

// Phones tell only for these schemes whether an app opens them: streaming apps, YouTube, the stores, and the social
// networks that the settings lead to.
const streamingApps = readFileSync(`${import.meta.dirname}/app/services/links/streamingApps.json`, 'utf8');
const appSchemes = [
  ...[...streamingApps.matchAll(/"deeplink": "(.+):\/\/"/g)].map(([, scheme]) => scheme),
  ...['vnd.youtube', 'itms-apps', 'market', 'fb', 'instagram', 'twitter'],
];

// Links to the web site open in the app, if the site confirms it. So only a real site can be declared.
const site = new URL(settings.SITE_HOST);
const siteHosts = site.protocol === 'https:' ? [site.hostname] : [];

// Android opens every page that is declared here in the app. Pages without a screen, like a member's page or the terms
// of use, must stay in the browser. For iOS, the site itself says which pages these are.
const sitePages = [
  ...['serie', 'show', 'episode', 'film', 'movie', 'article', 'badge', 'series', 'annuaire'],
  ...['feed', 'agenda', 'episodes', 'notifications', 'profile', 'settings', 'no-popcorn'],
];

// The fonts of app/theme/typography.tsx, which phones install with the app. A font is known by the name in its file,
// like "Mulish-LightItalic". iPhones use their own for the interface.
const faces = {
  Roboto: ['300Light', '400Regular', '400Regular_Italic', '500Medium', '600SemiBold', '700Bold'],
  Mulish: [
    '300Light',
    '300Light_Italic',
    '400Regular',
    '400Regular_Italic',
    '500Medium',
    '600SemiBold',
    '700Bold',
  ],
  Montserrat: ['400Regular', '500Medium', '700Bold'],
};
const fontFiles = Object.entries(faces).flatMap(([family, styles]) =>
  styles.map(style => ({
    fontFamily: `${family}-${style.replace(/^\d+|Regular_|_/g, '')}`,
    path: `node_modules/@expo-google-fonts/${family.toLowerCase()}/${style}/${family}_${style}.ttf`,
    weight: Number.parseInt(style, 10),
  })),
);

// What iPhones say when they ask for a permission.
const permissions = JSON.parse(readFileSync(`${import.meta.dirname}/app/i18n/permissions.json`, 'utf8'));
const languages = Object.keys(permissions);
const inAllLanguages = languages.map(language => {
  const {camera, photos, saving, tracking} = permissions[language];
  const ios = {
    NSCameraUsageDescription: camera,
    NSPhotoLibraryUsageDescription: photos,
    NSPhotoLibraryAddUsageDescription: saving,
    NSUserTrackingUsageDescription: tracking,
  };
  return [language, {ios}];
});

// Google's analytics can't be linked as static frameworks, unless they come as pods.
const withGooglePods = createRunOncePlugin(
  config =>
    withPodfile(config, podfile => {
      podfile.modResults.contents = `$RNFirebaseDisableSPM = true\n${podfile.modResults.contents}`;
      return podfile;
    }),
  'withGooglePods',
);

// Android would keep the link that first started the app: another one, touched after the system has ended the app,
// would open the old page, and so would the way back from the recent apps.
const withLatestLink = createRunOncePlugin(
  config =>
    withMainActivity(config, ({modResults, ...activity}) => {
      const start = '    super.onCreate(null)\n  }\n';
      if (!modResults.contents.includes(start)) throw new Error('MainActivity has another form by now.');
      const contents = modResults.contents.replace(
        start,
        `    val isFromRecents = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecents) intent.data = null
${start}
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
      );
      return {...activity, modResults: {...modResults, contents}};
    }),
  'withLatestLink',
);

// An app that may use the camera is offered only to devices with one at the back, which many tablets lack.
const withOptionalCamera = createRunOncePlugin(
  config =>
    withAndroidManifest(config, manifest => {
      manifest.modResults.manifest['uses-feature'] = ['camera', 'camera.autofocus'].map(name => ({
        $: {'android:name': `android.hardware.${name}`, 'android:required': 'false'},
      }));
      return manifest;
    }),
  'withOptionalCamera',
);

// Stores take a build only with a higher number than all before it had, of which there were hundreds.
const {version} = JSON.parse(readFileSync(`${import.meta.dirname}/package.json`, 'utf8'));
const [major, minor, patch] = version.split('.').map(Number);
const {BUILD_NUMBER: buildNumber = 10_000 * major + 100 * minor + patch} = settings;

const id = 'com.tellvantis.app';
const ground = '#171f26';
const logo = './app/assets/logo';

export default {
  name: 'Tellvantis',
  slug: 'tellvantis',
  scheme: 'tellvantis',
  icon: `${logo}/icon.png`,
  backgroundColor: ground,
  userInterfaceStyle: 'dark',
  // Tablets rotate. Phones lock themselves to portrait at start; iPhones begin with it.
  orientation: 'default',
  locales: Object.fromEntries(inAllLanguages),
  experiments: {reactCompiler: true},
  ios: {
    bundleIdentifier: id,
    buildNumber: `${buildNumber}`,
    supportsTablet: true,
    usesAppleSignIn: true,
    googleServicesFile: settings.GOOGLE_SERVICES_IOS,
    infoPlist: {
      LSApplicationQueriesSchemes: appSchemes,
      // For pictures that are shared. Without it, "Save Image" ends the app.
      NSPhotoLibraryAddUsageDescription: permissions.en.saving,
      UISupportedInterfaceOrientations: ['UIInterfaceOrientationPortrait'],
    },
    // It encrypts nothing but its connections.
    config: {usesNonExemptEncryption: false},
    // For links to the site, and for passwords saved there.
    associatedDomains: siteHosts.flatMap(host => [`applinks:${host}`, `webcredentials:${host}`]),
  },
  android: {
    package: id,
    versionCode: Number(buildNumber),
    // Only tools for development draw over other apps.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    googleServicesFile: settings.GOOGLE_SERVICES_ANDROID,
    adaptiveIcon: {
      backgroundColor: ground,
      foregroundImage: `${logo}/foreground.png`,
      monochromeImage: `${logo}/monochrome.png`,
    },
    intentFilters: siteHosts.map(host => ({
      action: 'VIEW',
      autoVerify: true,
      data: sitePages.flatMap(page => [
        {scheme: 'https', host, path: `/${page}`},
        {scheme: 'https', host, pathPrefix: `/${page}/`},
      ]),
      category: ['BROWSABLE', 'DEFAULT'],
    })),
  },
  web: {output: 'single', favicon: `${logo}/favicon.png`},
  extra: Object.fromEntries(taken),
  plugins: [
    [
      'onesignal-expo-plugin',
      {
        mode: own.ONE_SIGNAL_APP_ID ? 'production' : 'development',
        iPhoneDeploymentTarget: '16.4',
        smallIcons: [`${logo}/notification.png`],
        disableLocation: true,
      },
    ],
    withGooglePods,
    withLatestLink,
    withOptionalCamera,
    'expo-apple-authentication',
    ['expo-audio', {microphonePermission: false, recordAudioAndroid: false}],
    [
      'expo-build-properties',
      {
        android: {
          manifestQueries: {
            intent: appSchemes.map(scheme => ({action: 'VIEW', data: {scheme}})),
          },
        },
        ios: {
          // Xcode 27 only starts apps that open in scenes. From Expo 58 on, they do so by themselves.
          enableSceneSupport: true,
          // What the analytics need.
          useFrameworks: 'static',
          forceStaticLinking: ['RNFBApp', 'RNFBAnalytics'],
        },
      },
    ],
    [
      'expo-font',
      {
        ios: {fonts: fontFiles.flatMap(({path}) => (path.includes('roboto') ? [] : path))},
        android: {
          fonts: fontFiles.map(({fontFamily, path, weight}) => ({
            fontFamily,
            fontDefinitions: [{path, weight}],
          })),
        },
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: permissions.en.photos,
        cameraPermission: permissions.en.camera,
        microphonePermission: false,
      },
    ],
    // None of its languages is written from the right. A phone in Arabic would turn every screen around.
    ['expo-localization', {supportedLocales: languages, supportsRTL: false}],
    'expo-notifications',
    'expo-screen-orientation',
    ['expo-secure-store', {faceIDPermission: false}],
    ['expo-splash-screen', {image: `${logo}/splash.png`, imageWidth: 120, backgroundColor: ground}],
    ['expo-tracking-transparency', {userTrackingPermission: permissions.en.tracking}],
    'expo-web-browser',
    [
      'react-native-fbsdk-next',
      {
        appID: settings.FACEBOOK_APP_ID,
        clientToken: settings.FACEBOOK_CLIENT_TOKEN,
        displayName: 'Tellvantis',
        scheme: `fb${settings.FACEBOOK_APP_ID}`,
        iosUserTrackingPermission: false,
      },
    ],
    [
      'react-native-google-mobile-ads',
      {androidAppId: settings.AD_APP_ID_ANDROID, iosAppId: settings.AD_APP_ID_IOS},
    ],
    // Needs both phones' files from Firebase.
    ...(settings.GOOGLE_SERVICES_IOS ? ['@react-native-firebase/app'] : []),
    // Each release then sends its source maps there, so that crash reports name our files and lines.
    ...(settings.SENTRY_PROJECT
      ? [
          [
            '@sentry/react-native/expo',
            {organization: settings.SENTRY_ORGANIZATION, project: settings.SENTRY_PROJECT},
          ],
        ]
      : []),
  ],
};
