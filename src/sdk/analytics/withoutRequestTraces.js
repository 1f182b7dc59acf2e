const { withGradleProperties } = require('expo/config-plugins');

/**
 * Firebase Performance would report the address of each request, and some hold phone numbers and texted codes. How quickly
 * the app starts and draws it tells all the same.
 */
module.exports = config =>
  withGradleProperties(config, build => {
    build.modResults.push({ type: 'property', key: 'firebasePerformanceInstrumentationEnabled', value: 'false' });
    return build;
  });
