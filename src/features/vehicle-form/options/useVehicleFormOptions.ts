import { use } from 'react';
import { useOnChange } from '@/core';
import { CUSTOM_VALUE } from '@/features/vehicle-form/customVehicleItems';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { isSameValue } from '@/features/vehicle-form/data/EvoxOption';
import { getVehicleFormOptionAdditionalContent } from '@/features/vehicle-form/rows/getVehicleFormOptionAdditionalContent';
import { useVehicleFormSetCascadingFieldValue } from '@/features/vehicle-form/state/useVehicleFormSetCascadingFieldValue';
import { useVehicleFormValues } from '@/features/vehicle-form/state/useVehicleFormValues';
import { VEHICLE_FORM_CUSTOM_FIELD_MAP, type VehicleLevel } from '@/features/vehicle-form/vehicleLevels';
import type { OptionsListOption } from '@/ui';
import { useVehicleFormNavigation } from './useVehicleFormNavigation';

interface VehicleFormOptions {
  field: VehicleLevel;
  /** For "OTHER". The list stays. */
  afterSelectCustom: () => void;
  /** How the customer's own entry is called, if not as it was entered. */
  getCustomLabel?: (entry: string) => string | undefined;
}

/** The rows of a list from the vehicle data. A press chooses and goes back to the form. */
export function useVehicleFormOptions({
  field,
  afterSelectCustom,
  getCustomLabel,
}: VehicleFormOptions): OptionsListOption[] {
  const { options, isLoadingOptions, loadOptions } = use(EvoxDataContext);
  const setCascadingFieldValue = useVehicleFormSetCascadingFieldValue();
  const values = useVehicleFormValues();
  const { navigation, leaveWith } = useVehicleFormNavigation();
  const present = values[field];
  const entry = values[VEHICLE_FORM_CUSTOM_FIELD_MAP[field]];

  // With nothing to choose from it has probably failed to load.
  useOnChange(() => {
    if (options[field].length === 1 && !isLoadingOptions[field]) loadOptions(field, values);
  }, []);

  return options[field].map(({ label, value }) => {
    const isPresent = isSameValue(value, present);
    if (value === CUSTOM_VALUE) {
      const enterOwn = () => navigation.isFocused() && afterSelectCustom();
      // The blank tells an own entry from a value of the same name.
      const ownLabel = entry && `${getCustomLabel?.(String(entry)) ?? entry} `;
      const isMarked = isPresent && field !== 'color';
      return {
        label: ownLabel || label,
        iconRight: isMarked ? 'check' : null,
        action: enterOwn,
        additionalContent: getVehicleFormOptionAdditionalContent(isLoadingOptions[field]),
      };
    }
    const choose = () => {
      if (!isPresent) setCascadingFieldValue(field, value);
    };
    return { label, iconRight: isPresent ? 'check' : null, action: () => leaveWith(choose) };
  });
}
