import { useCorrectCustomerContext } from '@/attendant/corrections/customer/CorrectCustomerContext';
import type { SessionCorrectionProps } from '@/attendant/corrections/SessionCorrectionProps';
import { useAction } from '@/ui';
import { EditLicensePlateInfo } from './EditLicensePlateInfo';
import { useCorrectSessionLicensePlate } from './useCorrectSessionLicensePlate';

/** The guest stays a guest, with another plate. */
export function EditCustomerDetailsAddNewVehicleToGuest({
  tunnelSessionId,
  tunnelSessionVehicleData,
  onTransactionFinished,
}: SessionCorrectionProps) {
  const { accountVehicles } = useCorrectCustomerContext();
  const correctPlate = useCorrectSessionLicensePlate();

  const submit = useAction(async (requestedLicensePlateState: string, requestedLicensePlateNumber: string) => {
    await correctPlate({ tunnelSessionId, requestedLicensePlateState, requestedLicensePlateNumber });
    await onTransactionFinished();
  });

  return (
    <EditLicensePlateInfo
      header="Enter license plate information below"
      licensePlateState={tunnelSessionVehicleData.licensePlateState}
      licensePlateNumber={tunnelSessionVehicleData.licensePlateNumber}
      accountVehicles={accountVehicles}
      onSubmit={plate => submit.run(plate.license_plate_state, plate.license_plate_number)}
      onSubmitLoading={submit.isBusy}
    />
  );
}
