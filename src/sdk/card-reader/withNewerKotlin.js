const { withProjectBuildGradle } = require('expo/config-plugins');

/**
 * The card readers' library speaks a Kotlin that React Native's own compiler can't read yet. Expo passes the version in
 * `app.config.ts` on to the libraries, but not to the compiler.
 */
module.exports = config =>
  withProjectBuildGradle(config, build => {
    const COMPILER = "classpath('org.jetbrains.kotlin:kotlin-gradle-plugin')";
    const { contents } = build.modResults;
    if (!contents.includes(COMPILER)) throw new Error('The Android build names its Kotlin compiler in another way');
    build.modResults.contents = contents.replace(
      COMPILER,
      `classpath("org.jetbrains.kotlin:kotlin-gradle-plugin:\${findProperty('android.kotlinVersion')}")`,
    );
    return build;
  });
