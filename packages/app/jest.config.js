/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo',
  testTimeout: 20_000, // the first run compiles large libraries inside a test that requires them late
  setupFiles: ['react-native-gesture-handler/jestSetup', './jest.setup.js'],
  roots: ['<rootDir>/src', '<rootDir>/../gateway/src', '<rootDir>/../web/src'],
  testMatch: ['**/*.test.ts?(x)'],
  // compiled by Babel: everything written for React Native, and packages that ship ES modules only
  transformIgnorePatterns: [
    '/node_modules/(?!(.*-)?(react-native|react-navigation|expo)|@react-native|@react-navigation|@expo|@sentry/react-native|@shopify/flash-list|@gorhom|nitro-core|@native-html|stringify-entities|character-entities|supercluster|kdbush)',
  ],
};
