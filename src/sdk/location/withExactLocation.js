const { withAndroidManifest } = require('expo/config-plugins');

/**
 * The card readers' library asks for the exact position up to Android 11 only. Android's build takes that limit over
 * into the app's own request, unless told not to.
 */
module.exports = config =>
  withAndroidManifest(config, build => {
    const permission = build.modResults.manifest['uses-permission']?.find(
      ({ $ }) => $['android:name'] === 'android.permission.ACCESS_FINE_LOCATION',
    );
    if (!permission) throw new Error('The app does not ask for the exact position');
    permission.$['tools:remove'] = 'android:maxSdkVersion';
    return build;
  });
