import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useAttendantContext } from '@/attendant/staff/AttendantContext';
import { useGetMe } from '@/attendant/staff/useGetMe';
import { serverNow } from '@/common';
import { replaceSubscription } from '@/features/garage/actions/replaceSubscription';
import { usePayOpenInvoiceGlobal } from '@/features/garage/actions/usePayOpenInvoiceGlobal';

/** Pays what is overdue on the membership of the customer who is served. */
export function usePayOpenInvoiceAttendantApp() {
  const { impersonatedUserZudContext: customer, setImpersonatedUserContext } = useUserContextAttendantApp();
  const { selectedSubscription, isChargePerVehicleMulti } = useAccountDataNullableAttendantApp();
  const { setPaymentMethodUpdatedAt } = useAttendantContext();
  const getMe = useGetMe();

  // All of these are the customer's at the press. Whoever is served by the time of the answer keeps their own data.
  return usePayOpenInvoiceGlobal({
    selectedSubscription,
    isChargePerVehicleMulti: isChargePerVehicleMulti ?? false,
    async refreshContext() {
      if (!customer) return undefined;
      const fresh = await getMe({
        overrideImpersonateUserId: customer.mobileUser.external_id__c,
        overrideAccountIdHeader: customer.accountContext.account.external_id__c,
      });
      setImpersonatedUserContext(held => held && fresh);
      return fresh.accountContext;
    },
    updateContext: ({ subscription }) =>
      setImpersonatedUserContext(
        held =>
          held && {
            ...held,
            accountContext: { ...held.accountContext, ...replaceSubscription(held.accountContext, subscription) },
          },
      ),
    onInvoicePaid: () => setPaymentMethodUpdatedAt(new Date(serverNow())),
  });
}
