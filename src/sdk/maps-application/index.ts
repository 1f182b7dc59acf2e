import { Platform } from 'react-native';
import { openLink } from '@/sdk/links';

/** Looks an address up in the device's maps application, or on the web where there is none. */
export function openMapsApplication(address: string) {
  return openLink(MAPS + encodeURIComponent(address));
}

const MAPS = Platform.OS === 'ios' ? 'https://maps.apple.com/?q=' : 'https://www.google.com/maps/search/?api=1&query=';
