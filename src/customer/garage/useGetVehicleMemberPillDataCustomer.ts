import { EAccountType } from '@/common';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useUserContext } from '@/customer/user/UserContext';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { useGetVehicleMemberPillDataGlobal } from '@/features/memberships/useGetVehicleMemberPillDataGlobal';
import { useMergeAccountContextWithOverviews } from '@/features/memberships/useMergeAccountContextWithOverviews';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';
import { useGuestVehicle } from '@/features/vehicles/useGuestVehicle';

/** What the customer app says of a vehicle's membership, or of the guest vehicle's where there is none. */
export function useGetVehicleMemberPillDataCustomer(garageVehicle: GarageVehicle | null | undefined) {
  const guestVehicle = useGuestVehicle();
  const { accounts, accountContext } = useAccountsContext();
  const { zudUserContext } = useUserContext();
  const { isChargePerVehicle } = useAccountData();
  const { getPastDueInvoiceDate } = useInvoiceEndpoints();

  return useGetVehicleMemberPillDataGlobal({
    garageVehicle: garageVehicle ?? guestVehicle,
    accounts: useMergeAccountContextWithOverviews(accounts, accountContext),
    selectedAccountId: accountContext.account.external_id__c,
    accountType: zudUserContext.accountContext.account.account_type__c ?? EAccountType.Standard,
    isChargePerVehicle,
    getPastDueInvoiceDate,
  });
}
