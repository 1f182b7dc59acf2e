import { useBrandingContext } from '@/core';
import { appName } from '@/sdk/app-information';

/** Whom a customer pays, as payment sheets name it: "Dunbrisk (via Dunbrisk)". */
export function useMerchantDisplayName() {
  const { info } = useBrandingContext();
  return `${info?.name ?? ''} (via ${appName})`;
}
