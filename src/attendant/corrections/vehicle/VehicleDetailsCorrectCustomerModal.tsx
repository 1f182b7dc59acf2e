import { useCorrectCustomerContext } from '@/attendant/corrections/customer/CorrectCustomerContext';
import { EAccountType } from '@/common';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { VehicleDetails } from '@/features/garage/card/VehicleDetails';
import { useGetVehicleMemberPillDataGlobal } from '@/features/memberships/useGetVehicleMemberPillDataGlobal';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';

/** A vehicle of the customer who was chosen, with its membership. */
export function VehicleDetailsCorrectCustomerModal({ garageVehicle }: { garageVehicle: GarageVehicle }) {
  const { selectedUser, accounts } = useCorrectCustomerContext();
  const { getPastDueInvoiceDate } = useInvoiceEndpoints();
  const membershipPillData = useGetVehicleMemberPillDataGlobal({
    garageVehicle,
    accounts,
    selectedAccountId: undefined,
    accountType: EAccountType.Standard,
    isChargePerVehicle: true,
    getPastDueInvoiceDate: subscriptionId => getPastDueInvoiceDate(subscriptionId, selectedUser?.external_id__c),
  });
  return <VehicleDetails garageVehicle={garageVehicle} membershipPillData={membershipPillData} />;
}
