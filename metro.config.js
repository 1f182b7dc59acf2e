const { readFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { getConfig } = require('expo/config');
const { getSentryExpoConfig } = require('@sentry/react-native/metro');

const { exp } = getConfig(__dirname);

// Each bundle gets an id, by which error reports find the source map that belongs to it.
const config = getSentryExpoConfig(__dirname, { injectReleaseForWeb: false });

// A module runs when it is first needed, not when the app opens.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The browser's animation player is a program of its own.
config.resolver.assetExts.push('wasm');

// The pictures of the tenant that is built.
config.resolver.extraNodeModules = { '@tenant/images': join(__dirname, dirname(exp.icon)) };

// What the built code depends on beside its own text. Without it here, a build would take that of an earlier one.
config.cacheVersion = JSON.stringify([
  exp.extra,
  ...['babel.indexes.js', 'babel.paper.js', 'src/common/index.ts', 'src/core/index.ts', 'src/ui/index.ts'].map(file =>
    readFileSync(join(__dirname, file), 'utf8'),
  ),
]);

module.exports = config;
