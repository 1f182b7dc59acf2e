import { useAppModeContext, useBrandingContext, useUserImpersonation } from '@/core';
import type { AttendantPromoCode } from './AttendantPromoCode';

/** How a code can be given: staff who serve a customer pick one from their list, and may scan one. */
export function usePromoCodeEntry(getPromotionCodes: () => Promise<AttendantPromoCode[] | null | undefined>) {
  const { impersonatingUserId } = useUserImpersonation();
  const { appMode } = useAppModeContext();
  const { attendantModeConfiguration } = useBrandingContext();

  return {
    promoCodePickerConfig: { showPromoCodePicker: !!impersonatingUserId, getPromotionCodes },
    showScanCodeAtCheckout: appMode === 'Attendant' && !!attendantModeConfiguration?.allow_promo_code_scan_at_checkout,
  };
}
