const alias = { '^@/(.*)$': '<rootDir>/src/$1' };

/** Libraries that ship code which Node can't run as it is. */
const transpiled = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-navigation',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@gorhom',
  '@native-html',
  '@sentry/react-native',
  'lottie-react-native',
  'react-native-.*',
].join('|');

module.exports = {
  projects: [
    {
      displayName: 'plain',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{src/common,sandbox}/**/*.test.ts'],
      transform: { '\\.ts$': ['babel-jest', { configFile: './babel.config.js' }] },
      moduleNameMapper: alias,
    },
    {
      displayName: 'app',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/src/{sdk,core,ui,features,customer,attendant}/**/*.test.{ts,tsx}', '<rootDir>/src/*.test.{ts,tsx}'],
      moduleNameMapper: alias,
      setupFiles: ['<rootDir>/test/setupModules.ts'],
      setupFilesAfterEnv: ['<rootDir>/test/setupTests.ts'],
      transformIgnorePatterns: [`node_modules/(?!(${transpiled}))`, 'node_modules/react-native-reanimated/plugin/'],
    },
  ],
};
