import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { openLink } from '@/sdk/links';

/** Opens a composer or the dialler. Nobody waits for what comes of it there. */
export function openContactLink(address: string) {
  openLink(address).catch(ErrorUtility.captureError);
}
