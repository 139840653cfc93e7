// Expo hands this file to Node 20 as it stands: plain JavaScript, without types and without imports of our own.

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
  // Tablets turn freely; phones lock themselves to portrait at start.
  orientation: 'default',
  experiments: {reactCompiler: true},
  ios: {
    bundleIdentifier: id,
    supportsTablet: true,
    usesAppleSignIn: true,
  },
  android: {
    package: id,
    adaptiveIcon: {
      backgroundColor: ground,
      foregroundImage: `${logo}/foreground.png`,
      monochromeImage: `${logo}/monochrome.png`,
    },
  },
  web: {output: 'single', favicon: `${logo}/favicon.png`},
  plugins: [
    'expo-apple-authentication',
    'expo-audio',
    'expo-font',
    [
      'expo-image-picker',
      {
        photosPermission: 'Choose a photo for your profile or your comments.',
        cameraPermission: 'Take a photo for your profile or your comments.',
        microphonePermission: false,
      },
    ],
    'expo-localization',
    'expo-notifications',
    'expo-screen-orientation',
    'expo-secure-store',
    ['expo-splash-screen', {image: `${logo}/splash.png`, imageWidth: 120, backgroundColor: ground}],
    'expo-web-browser',
  ],
};
