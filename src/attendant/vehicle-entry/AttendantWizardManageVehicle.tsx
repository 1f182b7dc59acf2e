import type { PropsWithChildren } from 'react';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import type { AccountContextRecord } from '@/core';
import { EkLoadingScreen, useLoadingModal } from '@/core';
import type { CustomLicensePlateValidator } from '@/features/vehicle-form/license-plate/useLicensePlateInputRules';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { AddVehicle } from './AddVehicle';
import { ModifyVehicle } from './ModifyVehicle';
import type { PlateValues } from './PlateValues';
import type { DefaultVehicleValues } from './useAttendantWizardDefaultVehicleValues';

/** They show their own failures. */
export interface VehicleEntryActions {
  addVehicle: (values: VehicleFormValues) => Promise<unknown>;
  modifyVehicle: (values: VehicleFormValues) => Promise<unknown>;
  addLicensePlate: (values: PlateValues) => Promise<unknown>;
  modifyLicensePlate: (values: PlateValues) => Promise<unknown>;
  /** Goes on without the car. */
  skipAddVehicle?: () => unknown;
  /** For a plate that has a plan in the earlier system. Without it nobody looks for one. */
  navOnLicensePlateFound?: () => void;
}

export interface ManageVehicleProps
  extends PropsWithChildren<{
    vehicleActions: VehicleEntryActions;
    /** What the cameras know of the car. */
    defaultValues?: DefaultVehicleValues;
    /** The actions are at work. */
    loading: boolean;
    isChargePerVehicle: boolean;
    hideVehicleImage?: boolean;
    /** Asks for at least one changed field. */
    checkIsDirty?: boolean;
    submitText?: string;
    customLicensePlateValidator?: CustomLicensePlateValidator;
  }> {}

export type VehicleEntryProps = ManageVehicleProps & { accountContext: AccountContextRecord };

/** Adds a car to the customer's account, or changes the one that is given. How much staff ask of it, the tenant says. */
export function AttendantWizardManageVehicle({
  vehicleId,
  ...props
}: ManageVehicleProps & { vehicleId?: number | null }) {
  const accountContext = useUserContextAttendantApp().impersonatedUserZudContext?.accountContext;
  useLoadingModal(props.loading, vehicleId ? 'Updating Vehicle' : 'Creating Vehicle');

  if (!accountContext) return <EkLoadingScreen />;
  return vehicleId ? (
    <ModifyVehicle {...props} accountContext={accountContext} vehicleId={vehicleId} />
  ) : (
    <AddVehicle {...props} accountContext={accountContext} />
  );
}
