import type { MobileUser } from '@/core';
import { usePlanPaymentSetupCustomerApp } from '@/customer/plans/usePlanPaymentSetupCustomerApp';
import { usePaymentActions } from '@/features/plans/completion/usePaymentActions';
import { usePlanWizardCompletion } from './usePlanWizardCompletion';

export function useCompletePlanSignupWithPlanWizard(user: MobileUser, onSkip?: () => void) {
  return usePaymentActions({
    ...usePlanPaymentSetupCustomerApp(),
    ...usePlanWizardCompletion(onSkip),
    user,
    onSkip,
  });
}
