import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Asset } from 'expo-asset';
import { loadAsync } from 'expo-font';
import themeFonts from './themeFonts';

/** Names the texts' fonts. The browser fetches one when a text is drawn in it, and draws the text without it until then. */
export function loadFonts() {
  for (const [name, file] of Object.entries(themeFonts)) {
    const address = `url("${Asset.fromModule(file).uri}")`;
    // Each file is one weight. Taken for all of them, it is never thickened by the browser.
    document.fonts.add(new FontFace(name, address, { display: 'swap', weight: '1 1000' }));
  }
  return loadAsync(MaterialCommunityIcons.font);
}
