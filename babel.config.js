module.exports = api => {
  // On phones, worklets run from their source text in a runtime of their own. A browser has no other.
  const omitNativeOnlyData = api.caller(caller => caller?.platform === 'web');
  return {
    presets: [
      // Runs after the other, which would put in the same plugin without options.
      () => ({plugins: [['react-native-worklets/plugin', {omitNativeOnlyData}]]}),
      ['babel-preset-expo', {worklets: false, reanimated: false}],
    ],
  };
};
