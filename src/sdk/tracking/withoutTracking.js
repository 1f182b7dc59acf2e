const { withPodfile } = require('expo/config-plugins');

/**
 * Leaves out the library that asks iPhone users whether they may be tracked. With it, the App Store wants the reason for
 * the question, and takes whoever gives one for somebody who tracks.
 */
module.exports = config =>
  withPodfile(config, build => {
    const libraries = 'use_expo_modules!';
    const { contents } = build.modResults;
    if (!contents.includes(libraries)) throw new Error(`The iOS app's Podfile lacks "${libraries}"`);
    build.modResults.contents = contents.replace(libraries, `${libraries}(exclude: ['expo-tracking-transparency'])`);
    return build;
  });
