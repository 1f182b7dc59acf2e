import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { openWebBrowser } from '@/sdk/web-browser';

/** Opens an address in the in-app browser. A failure is reported and raised. */
export function openWebBrowserAsync(address: string) {
  return ErrorUtility.watchError(() => openWebBrowser(encodeRawCharacters(address)), {
    disableLongRunningPromiseTracking: true,
  });
}

/** Encodes what can't stand in an address. Escapes stay as they are: "%2F" within a value is no "/". */
export function encodeRawCharacters(address: string) {
  return encodeURI(address).replace(/%25([\da-f]{2})/gi, '%$1');
}
