import { Platform } from 'react-native';
import { isEmulator } from '@/sdk/device';

export function getIsAndroidEmulator(): boolean {
  return Platform.OS === 'android' && isEmulator;
}
