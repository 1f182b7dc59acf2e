import Ionicons from '@expo/vector-icons/Ionicons';
import { loadAsync } from 'expo-font';

export function loadFonts() {
  return loadAsync({
    ...Ionicons.font,
    'Roboto-Light': require('@assets/fonts/Roboto-Light.ttf'),
    'Roboto-Regular': require('@assets/fonts/Roboto-Regular.ttf'),
    'Roboto-Medium': require('@assets/fonts/Roboto-Medium.ttf'),
    'Roboto-Bold': require('@assets/fonts/Roboto-Bold.ttf'),
  });
}
