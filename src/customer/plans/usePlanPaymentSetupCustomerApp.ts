import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { PlanPaymentSetup } from '@/features/plans/sign-up/ProcessPayment';
import { useMemberContext } from './MemberContext';
import { usePlanSignupPaymentsCustomerApp } from './usePlanSignupPaymentsCustomerApp';

/** The selected account, or its selected vehicle, as it joins a plan or changes its own. */
export function usePlanPaymentSetupCustomerApp() {
  const { accountApproach, selectedSubscription, hasFleetPlan } = useAccountData();
  const { refreshContext } = useAccountsContext();
  const { selectedVehicle } = useGarageContext();
  const { memberPriceId, memberDatabasePriceId } = useMemberContext();

  return {
    ...usePlanSignupPaymentsCustomerApp(),
    accountApproach,
    existingSubscription: selectedSubscription,
    hasFleetPlan,
    memberPriceId,
    memberDatabasePriceId,
    vehicleId: selectedVehicle?.id,
    refresh: () => refreshContext(false),
  } satisfies PlanPaymentSetup;
}
