import { changeVehicleForm } from '@/features/vehicle-form/state/changeVehicleForm';
import { useVehicleFormValues } from '@/features/vehicle-form/state/useVehicleFormValues';
import { useVehicleFormContext } from '@/features/vehicle-form/state/VehicleFormContext';
import { enterCustomValue } from '@/features/vehicle-form/state/vehicleChanges';
import { VEHICLE_FORM_CUSTOM_FIELD_MAP } from '@/features/vehicle-form/vehicleLevels';
import type { OptionsListOption } from '@/ui';
import { useVehicleFormNavigation } from './useVehicleFormNavigation';

/** The rows of a list for vehicles that the vehicle data doesn't know. */
export function useVehicleFormCustomOptions(
  field: 'body' | 'color',
  options: { label: string; value: string }[],
): OptionsListOption[] {
  const form = useVehicleFormContext();
  const present = useVehicleFormValues()[VEHICLE_FORM_CUSTOM_FIELD_MAP[field]];
  const { leaveWith } = useVehicleFormNavigation();

  return options.map(({ label, value }) => {
    const isPresent = value === present;
    const choose = () => {
      if (!isPresent) changeVehicleForm(form, enterCustomValue(field, value));
    };
    return { label, iconRight: isPresent ? 'check' : null, action: () => leaveWith(choose) };
  });
}
