import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { EAccountType } from '@/common';
import type { AccountOverview } from '@/features/accounts/AccountOverview';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { useGetVehicleMemberPillDataGlobal } from '@/features/memberships/useGetVehicleMemberPillDataGlobal';
import { useMergeAccountContextWithOverviews } from '@/features/memberships/useMergeAccountContextWithOverviews';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';

interface ShownVehicle {
  /** Of the customer who is served, from `useGetAccountsOverview`. */
  accounts: AccountOverview[] | undefined;
  garageVehicle: GarageVehicle;
}

/** What staff see of the membership of a customer's vehicle, or of the guest vehicle's where there is none. */
export function useGetVehicleMemberPillDataAttendantApp({ accounts, garageVehicle }: ShownVehicle) {
  const accountContext = useUserContextAttendantApp().impersonatedUserZudContext?.accountContext;
  const { accountType, isChargePerVehicle } = useAccountDataNullableAttendantApp();
  const { getPastDueInvoiceDate } = useInvoiceEndpoints();
  const isOwn = garageVehicle.id !== null;

  return useGetVehicleMemberPillDataGlobal({
    garageVehicle,
    accounts: useMergeAccountContextWithOverviews(accounts, accountContext),
    selectedAccountId: isOwn ? garageVehicle.accountVehicle.vehicle.account_id : accountContext?.account.external_id__c,
    accountType: accountType ?? EAccountType.Standard,
    isChargePerVehicle: isChargePerVehicle ?? false,
    getPastDueInvoiceDate,
  });
}
