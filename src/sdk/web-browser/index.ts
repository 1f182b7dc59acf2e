import * as WebBrowser from 'expo-web-browser';

/** Opens an address in a browser over the app. */
export async function openWebBrowser(address: string) {
  await WebBrowser.openBrowserAsync(address);
}
