import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { ECheckoutStatus } from '@/attendant/wizard/ECheckoutStatus';
import { EAttendantModeWizardRetailWashApproach as EApproach } from '@/common';
import { useBrandingContext, useModal } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useRetailWashNavToCheckoutContext } from './RetailWashNavToCheckoutContext';

/** Goes on to the checkout once all is chosen. Whoever has no account buys as the site lets them. */
export function useRetailWashApproachNav() {
  const approach = useBrandingContext().attendantModeConfiguration?.attendant_mode_wizard_retail_wash_approach;
  const { hasAccount } = useUserContextAttendantApp();
  const { checkoutStatus } = useAttendantWizardContext();
  const { skipToCheckout, isPromotionalFormCode } = useGetWashContext();
  const { showError } = useModal();
  const openInWizard = useOpenInWizard();
  const { goToCheckout, isContactReady } = useRetailWashNavToCheckoutContext();

  const isKnown = checkoutStatus === ECheckoutStatus.Contact || isContactReady;

  return () => {
    if (hasAccount || (skipToCheckout && isPromotionalFormCode)) return goToCheckout();
    switch (approach) {
      case EApproach.GuestOnly:
        return goToCheckout();
      case EApproach.AccountCreationOnly:
      case EApproach.GuestAndAccountCreation:
        return isKnown ? goToCheckout() : openInWizard(EAttendantWizardScreens.RetailWashCreateCustomer);
      default:
        showError('Retail washes are not allowed through attendant mode');
        return openInWizard(EAttendantWizardScreens.Home, { showSessionStatusPicker: false });
    }
  };
}
