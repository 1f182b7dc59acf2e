import { useCorrectCustomerContext } from '@/attendant/corrections/customer/CorrectCustomerContext';
import { EditLicensePlateInfo } from '@/attendant/corrections/plate/EditLicensePlateInfo';
import type { SessionCorrectionProps } from '@/attendant/corrections/SessionCorrectionProps';
import type { LicensePlate } from '@/features/garage/useAddVehicleByAccountId';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useAction } from '@/ui';
import type { AddVehicleToCustomer } from './useAddVehicleActionsCorrectSessionModal';

interface AddNewVehicleProps extends Omit<SessionCorrectionProps, 'tunnelSessionId'> {
  addVehicleLicensePlateOnly: AddVehicleToCustomer;
}

/** The customer has come in a car that the platform didn't know. */
export function EditCustomerDetailsAddNewVehicle({
  addVehicleLicensePlateOnly,
  tunnelSessionVehicleData: { licensePlateState, licensePlateNumber },
  onTransactionFinished,
}: AddNewVehicleProps) {
  const { selectedUser, accountVehicles, findAccountId } = useCorrectCustomerContext();
  const { closestLocationByGeoLocation } = useLocationContext();

  const submit = useAction(async (plate: LicensePlate) => {
    const accountId = await findAccountId();
    if (!selectedUser) return;
    if (!accountId) throw new Error('This customer has no account of their own to which a vehicle could be added.');
    await addVehicleLicensePlateOnly(plate, selectedUser.external_id__c, accountId);
    await onTransactionFinished();
  });

  return (
    <EditLicensePlateInfo
      header="Enter license plate information below"
      licensePlateState={licensePlateState || closestLocationByGeoLocation?.state__c}
      licensePlateNumber={licensePlateNumber}
      accountVehicles={accountVehicles}
      onSubmit={submit.run}
      onSubmitLoading={submit.isBusy}
    />
  );
}
