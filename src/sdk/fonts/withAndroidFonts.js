const { copyFile, mkdir } = require('node:fs/promises');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/** Android finds a font by its file's name, and only once a text needs it. So each goes into the app under its theme's name. */
module.exports = config =>
  withDangerousMod(config, [
    'android',
    async build => {
      const folder = join(build.modRequest.platformProjectRoot, 'app/src/main/assets/fonts');
      await mkdir(folder, { recursive: true });
      await Promise.all(Object.entries(readFonts()).map(([name, file]) => copyFile(file, join(folder, `${name}.ttf`))));
      return build;
    },
  ]);

function readFonts() {
  // The app's bundler takes a required font for an asset. Here it is the file's path.
  require.extensions['.ttf'] = (font, path) => {
    font.exports = path;
  };
  return require('./themeFonts');
}
