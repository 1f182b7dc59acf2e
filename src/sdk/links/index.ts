import { Linking } from 'react-native';

/** Hands an address to the app that is made for it: mail, messages, the dialler. */
export async function openLink(address: string) {
  await Linking.openURL(address);
}
