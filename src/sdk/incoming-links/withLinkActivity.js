const { copyFile, mkdir } = require('node:fs/promises');
const { join } = require('node:path');
const { withDangerousMod, withMainActivity } = require('expo/config-plugins');

/** See `LinkActivity.java`, which it adds to the Android app and puts below its activity. */
module.exports = config => withMainActivity(withDangerousMod(config, ['android', copySource]), install);

async function copySource(build) {
  const folder = join(build.modRequest.platformProjectRoot, 'app/src/main/java/carwash');
  await mkdir(folder, { recursive: true });
  await copyFile(join(__dirname, 'LinkActivity.java'), join(folder, 'LinkActivity.java'));
  return build;
}

function install(build) {
  for (const [there, wanted] of [
    ['MainActivity : ReactActivity()', 'MainActivity : carwash.LinkActivity()'],
    ['super.onCreate(null)', 'forgetOldIntent(savedInstanceState)\n    super.onCreate(null)'],
  ]) {
    const { contents } = build.modResults;
    if (!contents.includes(there)) throw new Error(`The Android app's activity lacks "${there}"`);
    build.modResults.contents = contents.replace(there, wanted);
  }
  return build;
}
