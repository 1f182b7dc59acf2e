import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useUserContext } from '@/customer/user/UserContext';
import { replaceSubscription } from '@/features/garage/actions/replaceSubscription';
import { usePayOpenInvoiceGlobal } from '@/features/garage/actions/usePayOpenInvoiceGlobal';

/** Pays what is overdue on the customer's selected membership. */
export function usePayOpenInvoiceCustomerApp(onRefused?: () => unknown) {
  const { accountContext, mergeContext } = useAccountsContext();
  const { refreshZudContext } = useUserContext();
  const { selectedSubscription, isChargePerVehicleMulti } = useAccountData();

  return usePayOpenInvoiceGlobal({
    selectedSubscription,
    isChargePerVehicleMulti,
    refreshContext: async () => (await refreshZudContext())?.accountContext,
    updateContext: ({ subscription }) => mergeContext(replaceSubscription(accountContext, subscription)),
    onRefused,
  });
}
