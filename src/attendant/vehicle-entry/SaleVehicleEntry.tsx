import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useAddVehicleActionsTryLinkSessionAttendantWizard } from '@/attendant/sessions/vehicles/useAddVehicleActionsTryLinkSessionAttendantWizard';
import { EAccountApproach } from '@/common';
import { useBrandingContext } from '@/core';
import {
  AttendantWizardManageVehicle,
  type ManageVehicleProps,
  type VehicleEntryActions,
} from './AttendantWizardManageVehicle';

interface SaleVehicleEntryProps
  extends Pick<ManageVehicleProps, 'defaultValues'>,
    Pick<VehicleEntryActions, 'navOnLicensePlateFound'> {
  canSkip?: boolean;
  /** Once the car is on the account. */
  goOn: () => unknown;
}

/** The car that something is sold for, on the way of the sale. */
export function SaleVehicleEntry({ defaultValues, navOnLicensePlateFound, canSkip, goOn }: SaleVehicleEntryProps) {
  const { info } = useBrandingContext();
  const { vehicleId } = useVehicleContextAttendantApp();
  const actions = useAddVehicleActionsTryLinkSessionAttendantWizard();

  return (
    <AttendantWizardManageVehicle
      vehicleId={vehicleId}
      defaultValues={defaultValues}
      isChargePerVehicle={info?.account_standard_approach__c === EAccountApproach.ChargePerVehicleMulti}
      hideVehicleImage
      checkIsDirty={false}
      loading={actions.loading}
      vehicleActions={{
        addVehicle: values => actions.addVehicle(values, goOn),
        modifyVehicle: values => actions.modifyVehicle(values, goOn),
        addLicensePlate: values =>
          values.does_not_have_license_plate
            ? actions.addVehicleNoPlateRfidOnly(values, goOn)
            : actions.addVehicleLicensePlateOnly(values, goOn),
        modifyLicensePlate: values =>
          values.does_not_have_license_plate
            ? actions.modifyVehicleNoPlateRfidOnly(values, goOn)
            : actions.modifyVehicleLicensePlateOnly(values, goOn),
        skipAddVehicle: canSkip ? () => actions.addVehicle(undefined, goOn) : undefined,
        navOnLicensePlateFound,
      }}
    />
  );
}
