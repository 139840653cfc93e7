const {getDefaultConfig} = require('expo/metro-config');
const {version} = require('./package.json');

// Crash reports from phones name their bundle by an id, so that its source map can be found.
const nameBundle = bundle =>
  bundle.graph.transformOptions.platform === 'web'
    ? bundle.premodules
    : require('@sentry/react-native/metro').unstableBeforeAssetSerializationDebugIdPlugin(bundle);

const config = getDefaultConfig(__dirname, {unstable_beforeAssetSerializationPlugins: [nameBundle]});
const {EXPO_PUBLIC_PLATFORM: platform = 'ios', EXPO_PUBLIC_SERVICE: service = 'localhost:4010'} = process.env;

// What the terminal chose becomes part of the bundle, like the version, which must not hold earlier ones from the
// cache.
config.cacheVersion = `${platform} ${service} ${version}`;

// Modules run when they are first used, not all of them before the first screen. What every component calls is looked
// up once.
// Otherwise, Expo runs all modules that are imported by their default export at once.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = '0';
config.transformer.getTransformOptions = async () => ({
  transform: {
    experimentalImportSupport: true,
    inlineRequires: true,
    nonInlinedRequires: ['react', 'react/jsx-runtime', 'react/compiler-runtime'],
  },
});

// Phones don't record the screen for crash reports.
module.exports = require('@sentry/react-native/metro').withSentryResolver(config);
