const { copyFile, mkdir } = require('node:fs/promises');
const { join } = require('node:path');
const { withDangerousMod, withMainApplication } = require('expo/config-plugins');

/** See `RequestsSentOnce.java`, which it adds to the Android app and starts with it. */
module.exports = config => withMainApplication(withDangerousMod(config, ['android', copySource]), install);

async function copySource(build) {
  const folder = join(build.modRequest.platformProjectRoot, 'app/src/main/java/carwash');
  await mkdir(folder, { recursive: true });
  await copyFile(join(__dirname, 'RequestsSentOnce.java'), join(folder, 'RequestsSentOnce.java'));
  return build;
}

function install(build) {
  const START = 'super.onCreate()';
  const { contents } = build.modResults;
  if (!contents.includes(START)) throw new Error('The Android app has no place to start from');
  build.modResults.contents = contents.replace(START, `${START}\n    carwash.RequestsSentOnce.install(this)`);
  return build;
}
