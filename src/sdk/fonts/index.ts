import Ionicons from '@expo/vector-icons/Ionicons';
import { loadAsync } from 'expo-font';

/** Loads what the installed build doesn't hold: its texts' fonts are part of it. */
export function loadFonts() {
  return loadAsync(Ionicons.font);
}
