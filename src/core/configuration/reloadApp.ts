import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { updates } from '@/sdk/updates';

export function reloadApp() {
  updates.reload().catch(ErrorUtility.captureError);
}
