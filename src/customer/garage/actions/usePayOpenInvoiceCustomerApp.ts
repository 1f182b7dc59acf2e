import type { AccountContextRecord, StripeSubscription } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useUserContext } from '@/customer/user/UserContext';
import { usePayOpenInvoiceGlobal } from '@/features/garage/actions/usePayOpenInvoiceGlobal';

/** Pays what is overdue on the customer's selected membership. */
export function usePayOpenInvoiceCustomerApp() {
  const { accountContext, mergeContext } = useAccountsContext();
  const { refreshZudContext } = useUserContext();
  const { selectedSubscription, isChargePerVehicleMulti } = useAccountData();

  return usePayOpenInvoiceGlobal({
    selectedSubscription,
    isChargePerVehicleMulti,
    refreshContext: async () => (await refreshZudContext())?.accountContext,
    updateContext: ({ subscription }) => mergeContext(replaceSubscription(accountContext, subscription)),
  });
}

/** Puts a membership where it stands in the account: with the account itself, or with a vehicle. */
function replaceSubscription(
  { subscription, accountVehicles }: AccountContextRecord,
  changed: StripeSubscription,
): Partial<AccountContextRecord> {
  const isChanged = (held: StripeSubscription | null | undefined) => held?.id === changed.id;
  return {
    subscription: isChanged(subscription) ? changed : subscription,
    accountVehicles: accountVehicles.map(vehicle =>
      isChanged(vehicle.subscription) ? { ...vehicle, subscription: changed } : vehicle,
    ),
  };
}
