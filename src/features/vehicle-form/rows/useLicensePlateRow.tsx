import { useFormState } from 'react-hook-form';
import type { AccountVehicle } from '@/core';
import type { CustomLicensePlateValidator } from '@/features/vehicle-form/license-plate/useLicensePlateInputRules';
import { VehicleFormLicensePlateInputs } from '@/features/vehicle-form/license-plate/VehicleFormLicensePlateInputs';
import { useVehicleFormBottomSheet } from '@/features/vehicle-form/sheets/useVehicleFormBottomSheet';
import { useVehicleFormValues } from '@/features/vehicle-form/state/useVehicleFormValues';
import { useVehicleFormContext } from '@/features/vehicle-form/state/VehicleFormContext';
import type { OptionsListOption } from '@/ui';
import { useVehicleFormNextOptionStyles } from './useVehicleFormNextOptionStyles';

export interface LicensePlateOptions {
  /** Makes the plate required. */
  isChargePerVehicle: boolean;
  /** The vehicle that is being changed. Its own plate is no duplicate. */
  currentVehicleId?: number | null;
  accountVehicles?: AccountVehicle[] | null;
  customLicensePlateValidator?: CustomLicensePlateValidator;
}

export function useLicensePlateRow(options: LicensePlateOptions, isNext: boolean): OptionsListOption {
  const { errors, isValidating } = useFormState({ control: useVehicleFormContext().control });
  const { license_plate_state: state, license_plate_number: number } = useVehicleFormValues();
  const getHighlight = useVehicleFormNextOptionStyles();
  const openInputs = useVehicleFormBottomSheet(
    <VehicleFormLicensePlateInputs
      {...options}
      licensePlateStateFormValue={state}
      licensePlateNumberFormValue={number}
    />,
  );
  const isWrong = Boolean(errors.license_plate_state || errors.license_plate_number);
  const hasBoth = Boolean(state && number);

  return {
    label: hasBoth ? `${state} ${number}` : 'License Plate',
    iconLeft: 'card-bulleted-outline',
    ...(hasBoth && !isWrong && !isValidating && { iconRight: 'check-bold' }),
    action: openInputs,
    ...getHighlight(isNext && isWrong),
  };
}
