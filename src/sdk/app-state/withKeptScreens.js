const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * Android would begin the screens anew, also in the middle of a sale, when a Bluetooth keyboard or scanner comes or goes.
 * After another size of the font or the display it should: React Native would draw the new texts in the room of the old.
 */
module.exports = config =>
  withAndroidManifest(config, build => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(build.modResults);
    activity.$['android:configChanges'] += '|navigation';
    return build;
  });
