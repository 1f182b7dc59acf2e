const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/**
 * React Native makes as much room for a text as its letters advance. From Android 15 on lines are broken by what is drawn,
 * which may be a little wider: the last word then stands on a line of its own, which nobody sees.
 */
module.exports = config =>
  withAndroidStyles(config, build => {
    build.modResults = AndroidConfig.Styles.assignStylesValue(build.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return build;
  });
