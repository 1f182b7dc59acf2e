/**
 * What a build's native code hangs on, so that updates over the air reach only builds with the same. An update brings
 * its own `extra`; the numbers of versions and the scripts change nothing.
 */
module.exports = {
  sourceSkips: ['ExpoConfigVersions', 'ExpoConfigExtraSection', 'PackageJsonScriptsAll', 'GitIgnore'],
  ignorePaths: [
    // Only tell Expo's build service what to do.
    'eas.json',
    '.easignore',
    // Gradle and Xcode write these into libraries while they build. Updates are also made where nothing was built.
    '**/.kotlin/**/*',
    '**/react-native-maps/ios/AirMaps/RNMapsDefines.h',
  ],
  // Read by the project's own plugins.
  extraSources: [
    'src/sdk/incoming-links/LinkActivity.java',
    'src/sdk/network/RequestsSentOnce.java',
    'src/sdk/fonts/themeFonts.js',
  ].map(filePath => ({ type: 'file', filePath, reasons: ['plugins'] })),
};
