import type { MobileUser } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { usePlanSignupPaymentsCustomerApp } from '@/customer/plans/usePlanSignupPaymentsCustomerApp';
import { useGarageContext } from '@/features/garage/GarageContext';
import { usePaymentActions } from '@/features/plans/completion/usePaymentActions';
import { usePlanWizardCompletion } from './usePlanWizardCompletion';

export function useCompletePlanSignupWithPlanWizard(user: MobileUser, onSkip?: () => void) {
  const { accountApproach, selectedSubscription } = useAccountData();
  const { selectedVehicle } = useGarageContext();

  return usePaymentActions({
    ...usePlanSignupPaymentsCustomerApp(),
    ...usePlanWizardCompletion(onSkip),
    user,
    vehicleId: selectedVehicle?.id,
    accountApproach,
    existingSubscription: selectedSubscription,
    onSkip,
  });
}
