const { getConfig } = require('expo/config');
const { getSentryExpoConfig } = require('@sentry/react-native/metro');

// Each bundle gets an id, by which error reports find the source map that belongs to it.
const config = getSentryExpoConfig(__dirname, { injectReleaseForWeb: false });

// A module runs when it is first needed, not when the app opens.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The browser's animation player is a program of its own.
config.resolver.assetExts.push('wasm');

// The build's settings are written into the code. Without them here, a build would take those of an earlier one from the cache.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra);

module.exports = config;
