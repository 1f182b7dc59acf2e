module.exports = api => {
  const isBrowser = api.caller(caller => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
    // Worklets carry their own source text for the phones' second thread. A browser has none.
    plugins: isBrowser ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
  };
};
