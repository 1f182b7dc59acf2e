const { withMainActivity } = require('expo/config-plugins');

/**
 * The library fades the splash screen out itself. On Android 12 and 13 it gives that up once somebody turns to another app
 * during the start, and the splash screen then lies over the app until that is ended. There Android takes it away.
 */
module.exports = config =>
  withMainActivity(config, build => {
    const start = 'SplashScreenManager.registerOnActivity(this)';
    const { contents } = build.modResults;
    if (!contents.includes(start)) throw new Error(`The Android app's activity lacks "${start}"`);
    const leave = 'if (Build.VERSION.SDK_INT in 31..33) splashScreen.clearOnExitAnimationListener()';
    build.modResults.contents = contents.replace(start, `${start}\n    ${leave}`);
    return build;
  });
