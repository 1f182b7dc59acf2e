/**
 * What the React compiler can't read it would leave as it is, and the functions in there would be new at each render,
 * which the app's effects don't expect. So that ends the build. Components of tests may do as they like.
 */
const preset = panicThreshold => [
  'babel-preset-expo',
  { web: { worklets: false, reanimated: false }, 'react-compiler': { panicThreshold } },
];

module.exports = api => {
  const isBrowser = api.caller(caller => caller?.platform === 'web');
  const isRelease = api.caller(caller => caller?.isDev === false);
  return {
    presets: [preset('all_errors')],
    overrides: [{ test: file => /\.test\.tsx?$/.test(file), presets: [preset('none')] }],
    plugins: [
      // Whoever uses one of its controls runs that one, not the whole set.
      ['react-native-paper/babel', { mappings: require.resolve('./babel.paper.js') }],
      // Worklets carry their own source text for the phones' second thread. A browser has none.
      ...(isBrowser ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
      // While somebody writes the app, its indexes change.
      ...(isBrowser && isRelease ? ['./babel.indexes.js'] : []),
    ],
  };
};
