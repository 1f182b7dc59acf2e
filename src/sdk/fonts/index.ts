import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { loadAsync } from 'expo-font';

/**
 * iOS knows a font by the name inside its file, not by the theme's, until it is told.
 *
 * Don't list the fonts in Info.plist instead: by a font's own name React Native 0.85 draws the family's heaviest face
 * for every weight but 400.
 */
export async function loadFonts() {
  await loadAsync({ ...Ionicons.font, ...MaterialCommunityIcons.font, ...require('./themeFonts') });
}
