import { useFormContext, useFormState, useWatch } from 'react-hook-form';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import { VehicleFormLicensePlateInputs } from '@/features/vehicle-form/license-plate/VehicleFormLicensePlateInputs';
import { useVehicleFormBottomSheet } from '@/features/vehicle-form/sheets/useVehicleFormBottomSheet';
import { useIsFocusedEffect } from '@/ui';

export interface PlateOfPlan {
  licensePlateNumber: string;
  licensePlateState: string;
  isTempTag: boolean;
}

export const NO_PLATE: PlateOfPlan = { licensePlateNumber: '', licensePlateState: '', isTempTag: false };

type PlateRules = Pick<
  Parameters<typeof VehicleFormLicensePlateInputs>[0],
  'isChargePerVehicle' | 'accountVehicles' | 'allowExistingVehicle'
>;

/**
 * The plate of a plan that was found, as the form around holds it, with the sheet in which it's corrected. Whoever comes
 * back to the screen finds that of the plan again.
 */
export function usePlateOfPlan({ license_plate_number, license_plate_state }: PosPlan, rules: PlateRules) {
  const { control, setValue } = useFormContext<PlateOfPlan>();
  const { isValid } = useFormState({ control });
  const [licensePlateNumber, licensePlateState, isTempTag] = useWatch({
    control,
    name: ['licensePlateNumber', 'licensePlateState', 'isTempTag'],
  });

  useIsFocusedEffect(() => {
    setValue('licensePlateNumber', license_plate_number ?? '');
    setValue('licensePlateState', license_plate_state ?? '');
  });

  const editPlate = useVehicleFormBottomSheet(
    <VehicleFormLicensePlateInputs
      {...rules}
      licensePlateNumberName="licensePlateNumber"
      licensePlateStateName="licensePlateState"
      isTempTagName="isTempTag"
      licensePlateNumberFormValue={licensePlateNumber}
      licensePlateStateFormValue={licensePlateState}
      isTempTagFormValue={isTempTag}
    />,
  );

  return {
    plate: { licensePlateNumber, licensePlateState, isTempTag },
    isValid,
    isComplete: isValid && Boolean(licensePlateNumber && licensePlateState),
    editPlate,
  };
}
