const { AndroidConfig, withAndroidManifest, withProjectBuildGradle } = require('expo/config-plugins');

/** The printers' library brings no plugin of its own. */
module.exports = config => withAndroidManifest(withProjectBuildGradle(config, addLibraryFolder), allowOlderAndroid);

/** It comes with a part that the app's build has to find too. */
function addLibraryFolder(build) {
  const REPOSITORIES = 'allprojects {\n  repositories {\n';
  const { contents } = build.modResults;
  if (!contents.includes(REPOSITORIES)) throw new Error('The Android build names its repositories in another way');
  build.modResults.contents = contents.replace(
    REPOSITORIES,
    `${REPOSITORIES}    flatDir { dirs "$rootDir/../node_modules/react-native-star-io10/android/src/lib" }\n`,
  );
  return build;
}

/** It asks for Android 10, and the app for less. Nothing of it is called where it is older. */
function allowOlderAndroid(build) {
  const { manifest } = AndroidConfig.Manifest.ensureToolsAvailable(build.modResults);
  manifest['uses-sdk'] = [{ $: { 'tools:overrideLibrary': 'com.stario10module' } }];
  return build;
}
