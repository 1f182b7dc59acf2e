const { AndroidConfig, withGradleProperties } = require('expo/config-plugins');

/** With what Expo allows it, a release build runs out of memory: in this library's part first, then in its last checks. */
module.exports = config =>
  withGradleProperties(config, build => {
    const memory = '-Xmx4g -XX:MaxMetaspaceSize=2g';
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(build.modResults, 'org.gradle.jvmargs', memory);
    return build;
  });
