import { useFormContext } from 'react-hook-form';
import { type AccountVehicle, useBrandingContext, useToRef } from '@/core';
import type { FieldRules } from '@/ui';
import { findLicensePlateFault } from './findLicensePlateFault';
import { useFindExistingVehicleGlobal } from './useFindExistingVehicleGlobal';

interface LicensePlateRules {
  isRequired: boolean;
  licensePlateStateCurrentValue?: string | null;
  /** The vehicle that is being changed. Its own plate is no duplicate. */
  currentVehicleId?: number | null;
  accountVehicles?: AccountVehicle[] | null;
  /** Takes a plate that the account has already. */
  allowExistingVehicle?: boolean;
  customLicensePlateValidator?: CustomLicensePlateValidator;
}

/** Says what else is wrong with a plate. Any answer but a text means nothing is. */
export type CustomLicensePlateValidator = (plate: {
  licensePlateNumber?: string | null;
  licensePlateState?: string | null;
  currentVehicleId?: number | null;
}) => unknown;

/** The rules for the two fields of a plate, within any form. */
export function useLicensePlateInputRules({
  isRequired,
  licensePlateStateCurrentValue,
  currentVehicleId,
  accountVehicles,
  allowExistingVehicle = false,
  customLicensePlateValidator,
}: LicensePlateRules) {
  const { trigger } = useFormContext();
  const { info } = useBrandingContext();
  const findExistingVehicle = useFindExistingVehicleGlobal(accountVehicles);
  // A choice is checked before it is drawn.
  const stateRef = useToRef(licensePlateStateCurrentValue);

  const validate = (licensePlateNumber?: string | null) => {
    const licensePlateState = stateRef.current;
    const objection = customLicensePlateValidator?.({ licensePlateNumber, licensePlateState, currentVehicleId });
    if (typeof objection === 'string') return objection;

    const fault = findLicensePlateFault(licensePlateNumber ?? '', info);
    if (fault) return fault;

    const existing = findExistingVehicle(licensePlateNumber, licensePlateState);
    const isDuplicate = existing && existing.vehicleId !== currentVehicleId && !allowExistingVehicle;
    return isDuplicate ? 'Duplicate License Plate' : true;
  };

  return {
    licensePlateStateRules: {
      required: isRequired,
      onChange: ({ target }: { target: { value?: string | null } }) => {
        stateRef.current = target.value;
        void trigger();
      },
    } satisfies FieldRules,
    licensePlateNumberRules: { required: isRequired, validate } satisfies FieldRules,
  };
}
