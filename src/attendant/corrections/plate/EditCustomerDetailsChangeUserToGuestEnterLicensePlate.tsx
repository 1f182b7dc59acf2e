import type { SessionCorrectionProps } from '@/attendant/corrections/SessionCorrectionProps';
import { useTunnelSessionCorrectionApi } from '@/core';
import { useAction } from '@/ui';
import { EditLicensePlateInfo } from './EditLicensePlateInfo';
import { useCorrectSessionLicensePlate } from './useCorrectSessionLicensePlate';

/** The customer wasn't there at all: the car is a guest's. */
export function EditCustomerDetailsChangeUserToGuestEnterLicensePlate({
  tunnelSessionId,
  tunnelSessionVehicleData,
  onTransactionFinished,
}: SessionCorrectionProps) {
  const { post } = useTunnelSessionCorrectionApi();
  const correctPlate = useCorrectSessionLicensePlate();

  const submit = useAction(async (requestedLicensePlateState: string, requestedLicensePlateNumber: string) => {
    await post('correct-user-and-vehicle-to-guest', { tunnelSessionId });
    await correctPlate({ tunnelSessionId, requestedLicensePlateState, requestedLicensePlateNumber });
    await onTransactionFinished();
  }, 'Something went wrong. Please try again.');

  return (
    <EditLicensePlateInfo
      header="Confirm/Edit License Plate"
      licensePlateState={tunnelSessionVehicleData.licensePlateState}
      licensePlateNumber={tunnelSessionVehicleData.licensePlateNumber}
      onSubmit={plate => submit.run(plate.license_plate_state, plate.license_plate_number)}
      onSubmitLoading={submit.isBusy}
    />
  );
}
