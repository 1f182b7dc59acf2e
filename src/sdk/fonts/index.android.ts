import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { loadAsync } from 'expo-font';

/** Only the icons: the texts' fonts are found in the installed app (see `withAndroidFonts`). */
export function loadFonts() {
  return loadAsync({ ...Ionicons.font, ...MaterialCommunityIcons.font });
}
