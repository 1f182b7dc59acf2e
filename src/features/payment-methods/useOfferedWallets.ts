import { useBrandingContext, useUserImpersonation } from '@/core';
import { isTestEnv } from './isTestEnv';

/** The wallets in payment sheets. They belong to whoever holds the device, so staff who act for a customer have none. */
export function useOfferedWallets() {
  const { info } = useBrandingContext();
  const isOwnDevice = !useUserImpersonation().impersonatingUserId;
  return {
    offersApplePay: isOwnDevice && info?.enable_apple_pay === true,
    googlePay:
      isOwnDevice && info?.enable_google_pay === true
        ? { merchantCountryCode: 'US', currencyCode: 'USD', testEnv: isTestEnv }
        : undefined,
  };
}
