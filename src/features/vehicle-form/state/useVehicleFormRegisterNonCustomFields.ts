import { useImpersonationModeHelpers, useOnChange } from '@/core';
import { VEHICLE_FORM_STANDARD_LOOKUP_FIELDS } from '@/features/vehicle-form/vehicleLevels';
import { useVehicleFormContext } from './VehicleFormContext';
import { type RequiredField, validateRequired } from './validateRequired';

/** Tells the form which fields it can't do without. This depends on the account and on who fills it in. */
export function useVehicleFormRegisterNonCustomFields(isChargePerVehicle: boolean) {
  const { register, trigger } = useVehicleFormContext();
  const { isUserImpersonateMode: actsForCustomer } = useImpersonationModeHelpers();

  useOnChange(() => {
    for (const field of REQUIRED_FIELDS) {
      const required = (_: unknown, values: object) =>
        validateRequired(field, values, { isChargePerVehicle, actsForCustomer });
      register(field, { validate: { required } });
    }
    trigger();
  }, [isChargePerVehicle, actsForCustomer]);
}

const REQUIRED_FIELDS: RequiredField[] = [
  ...VEHICLE_FORM_STANDARD_LOOKUP_FIELDS,
  'license_plate_state',
  'license_plate_number',
];
