import { environment } from '@/core/environment/environment';
import { requestUserEarly } from '@/core/identity/requestUserEarly';
import { requestBrandingEarly } from '@/core/theme/loadBranding';
import { checkForUpdateEarly } from './downloadUpdates';
import { requestMetadataEarly } from './useMetadata';

/**
 * Asks for what every start needs before there is a screen to wait for it. None of it needs another's answer: asked for
 * one after the other, it would keep a customer on a weak connection waiting.
 */
export function requestStartEarly() {
  // Testers choose the tenant first.
  if (environment.tenant.canSetTenantKeyDangerDoNotCallThisMethod()) return;
  requestMetadataEarly();
  requestUserEarly();
  requestBrandingEarly();
  checkForUpdateEarly();
}
