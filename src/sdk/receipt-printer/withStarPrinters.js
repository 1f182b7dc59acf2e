const { AndroidConfig, withAndroidManifest, withProjectBuildGradle } = require('expo/config-plugins');

/** The printers' library brings no plugin of its own. */
module.exports = config => withAndroidManifest(withProjectBuildGradle(config, addLibraryFolder), serveOlderAndroid);

/** The printers' library comes with a part that the app's build has to find too. */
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

function serveOlderAndroid(build) {
  const { manifest } = AndroidConfig.Manifest.ensureToolsAvailable(build.modResults);
  // The library asks for Android 10, and the app for less. Nothing of it is called where it is older.
  manifest['uses-sdk'] = [{ $: { 'tools:overrideLibrary': 'com.stario10module' } }];
  // Up to Android 11 the library searches only with this permission, and doesn't ask for it.
  manifest['uses-permission'].push({
    $: { 'android:name': 'android.permission.BLUETOOTH_ADMIN', 'android:maxSdkVersion': '30' },
  });
  return build;
}
