const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser's animation player is a program of its own.
config.resolver.assetExts.push('wasm');

module.exports = config;
