/** The app's tests run twice, as on an iPhone and on an Android phone. What knows of no phone runs once. */
const phone = (preset, folders) => ({
  preset: `jest-expo/${preset}`,
  displayName: preset,
  testMatch: [`<rootDir>/${folders}/**/*.test.{ts,tsx}`],
  setupFiles: ['<rootDir>/scripts/lib/jestPhone.ts', 'react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/scripts/lib/jestPatience.ts'],
  moduleNameMapper: {
    // Devices and outside vendors are played by their stand-ins.
    '^#/app/platform/(\\w+)$': ['<rootDir>/app/platform/$1/index.web', '<rootDir>/app/platform/$1'],
    '^#/(.*)$': '<rootDir>/$1',
  },
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native|expo|@expo|@react-navigation|react-redux|@reduxjs|reselect|immer|@noble|@shopify|react-native-.*|uncrypto|@sentry/react-native|hono|@hono|htmlparser2|dom|entities))',
  ],
});

// A cold start of a busy machine may take seconds for a file's first test.
module.exports = {
  projects: [phone('ios', '{app,sdk,service}'), phone('android', 'app')],
  testTimeout: 30_000,
};
