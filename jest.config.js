const alias = {
  '^@/(.*)$': '<rootDir>/src/$1',
  '^@assets/(.*)$': '<rootDir>/assets/$1',
  '^@tenant/(.*)$': '<rootDir>/tenants/dunbrisk/$1',
  '^@sandbox/(.*)$': '<rootDir>/sandbox/$1',
  '^@test/(.*)$': '<rootDir>/test/$1',
};

/** The React compiler runs in the tests too: without it functions change identity with every render. */
const compiled = {
  configFile: './babel.config.js',
  caller: { name: 'metro', bundler: 'metro', platform: 'ios', supportsReactCompiler: true },
};

/** Libraries that ship code which Node can't run as it is. */
const transpiled = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-navigation',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  '@gorhom',
  '@native-html',
  '@sentry/react-native',
  'lottie-react-native',
  'react-native-.*',
  'stringify-entities',
  'yoga-layout',
  'character-entities-.*',
].join('|');

/** Kept beside the code: a system clears its own folder for temporary files, and compiling everything takes minutes. */
const cacheDirectory = '<rootDir>/.cache/jest';

module.exports = {
  // On a busy machine the first test of a file waits for its code to be compiled.
  testTimeout: 30_000,
  projects: [
    {
      displayName: 'plain',
      cacheDirectory,
      testEnvironment: 'node',
      testMatch: ['<rootDir>/*.test.ts', '<rootDir>/{src/common,sandbox}/**/*.test.ts'],
      transform: { '\\.ts$': ['babel-jest', { configFile: './babel.config.js' }] },
      moduleNameMapper: alias,
    },
    {
      displayName: 'app',
      cacheDirectory,
      preset: 'jest-expo',
      transform: { '\\.[jt]sx?$': ['babel-jest', compiled] },
      testMatch: [
        '<rootDir>/src/{sdk,core,ui,features,customer,attendant}/**/*.test.{ts,tsx}',
        '<rootDir>/src/*.test.{ts,tsx}',
      ],
      moduleNameMapper: alias,
      setupFiles: ['<rootDir>/test/setupModules.ts'],
      setupFilesAfterEnv: ['<rootDir>/test/setupTests.ts'],
      transformIgnorePatterns: [`node_modules/(?!(${transpiled}))`, 'node_modules/react-native-reanimated/plugin/'],
    },
  ],
};
