import { useBrandingContext, useUserImpersonation } from '@/core';

/**
 * How long after it was saved staff may charge a customer's card. Nothing, like 0, is no limit; customers have none for
 * their own cards.
 */
export function useMinutesToUseSavedPaymentMethod(): number | null {
  const { impersonatingUserId } = useUserImpersonation();
  const { attendantModeConfiguration } = useBrandingContext();
  return (impersonatingUserId && attendantModeConfiguration?.minutes_to_use_saved_payment_method) || null;
}
