import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { EPromoCodeDiscountType, EPromoCodeValidationStatus, mapPromoCodeStatusToErrorMessage } from '@/common';
import { usePromoCodeModals } from '@/features/checkout/scanned-promo-codes/usePromoCodeModals';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import type { ScannedPromoCode } from './ScanAnswer';

/** Tells what a promotion is good for, and begins a sale with it. */
export function useScannedPromoCode(returnHome: () => void) {
  const { promoCodeModals, closeModal, showValidModal, showInvalidModal } = usePromoCodeModals();
  const { closestLocation } = useClosestLocation();
  const openInWizard = useOpenInWizard();

  const refuse = (message: string) => showInvalidModal({ message, onTryAnother: closeModal, onCancel: returnHome });

  const showPromoCode = (promoCode: ScannedPromoCode) => {
    const { status, canRedeemBeforeCheckout, code, validFor, discountType, promotionalFormId } = promoCode;
    if (status !== EPromoCodeValidationStatus.Valid) return refuse(mapPromoCodeStatusToErrorMessage(status));
    if (!canRedeemBeforeCheckout) return refuse('This promo code is valid and can be applied at checkout only.');

    return showValidModal({
      ...promoCode,
      currentLocationName: closestLocation?.name ?? '',
      onCancel: closeModal,
      onContinue: () =>
        openInWizard(EAttendantWizardScreens.SelectWash, {
          initialPromoCode: code,
          validForWashTypeIds: validFor?.length ? validFor.map(({ washTypeId }) => washTypeId) : undefined,
          skipToCheckout: discountType === EPromoCodeDiscountType.FullPercentageOff,
          isPromotionalFormCode: promotionalFormId != null,
        }),
    });
  };
  return { promoCodeModals, showPromoCode };
}
