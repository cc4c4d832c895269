// The sample shops' customers live in Brazil: in another time zone, "today" differs from the shops' for some hours.
process.env.TZ = 'America/Sao_Paulo';

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo',
  testEnvironment: './jest.environment.js',
  testTimeout: 20_000, // on the first run a test may have to wait until a large library is compiled
  setupFiles: ['react-native-gesture-handler/jestSetup', './jest.setup.js'],
  roots: ['<rootDir>/src', '<rootDir>/../gateway/src', '<rootDir>/../web/src'],
  testMatch: ['**/*.test.ts?(x)'],
  // Babel compiles these packages: those written for React Native, and those that ship ES modules only
  transformIgnorePatterns: [
    '/node_modules/(?!(.*-)?(react-native|react-navigation|expo)|@react-native|@react-navigation|@expo|@sentry/react-native|@shopify/flash-list|@gorhom|nitro-core|@native-html|stringify-entities|character-entities|supercluster|kdbush)',
  ],
};
