import { use } from 'react';
import { useFormContext, useFormState, useWatch } from 'react-hook-form';
import { states } from '@/common';
import type { AccountVehicle } from '@/core';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { VehicleFormCustomInputLayout } from '@/features/vehicle-form/sheets/VehicleFormCustomInputLayout';
import { FormRow } from '@/ui';
import { type CustomLicensePlateValidator, useLicensePlateInputRules } from './useLicensePlateInputRules';

interface VehicleFormLicensePlateInputsProps {
  /** Makes the plate required. */
  isChargePerVehicle: boolean;
  customLicensePlateValidator?: CustomLicensePlateValidator;
  /** The vehicle that is being changed. Its own plate is no duplicate. */
  currentVehicleId?: number | null;
  accountVehicles?: AccountVehicle[] | null;
  allowExistingVehicle?: boolean;

  /** What the form holds at present. Temporary tags are only asked for where there is a value for them. */
  licensePlateStateFormValue?: string | null;
  licensePlateNumberFormValue?: string | null;
  isTempTagFormValue?: boolean | null;

  /** The form's fields that take the plate. */
  licensePlateStateName?: string;
  licensePlateNumberName?: string;
  isTempTagName?: string;
}

/** The content of a sheet that asks for a plate. It belongs to the form around it, which gets the plate by "Update". */
export function VehicleFormLicensePlateInputs({
  isChargePerVehicle,
  licensePlateStateFormValue,
  licensePlateNumberFormValue,
  isTempTagFormValue,
  licensePlateStateName = 'license_plate_state',
  licensePlateNumberName = 'license_plate_number',
  isTempTagName = 'is_temp_tag',
  ...rules
}: VehicleFormLicensePlateInputsProps) {
  const { control, getValues, setValue } = useFormContext();
  const { isDirty, errors } = useFormState({ control });
  const { vehicleInitialValues } = use(EvoxDataContext);

  const initialState = licensePlateStateFormValue ?? vehicleInitialValues?.license_plate_state;
  const initialNumber = licensePlateNumberFormValue ?? vehicleInitialValues?.license_plate_number;
  const state = useWatch({ control, name: STATE, defaultValue: initialState });
  const number = useWatch({ control, name: NUMBER, defaultValue: initialNumber });
  const { licensePlateStateRules, licensePlateNumberRules } = useLicensePlateInputRules({
    ...rules,
    isRequired: isChargePerVehicle,
    licensePlateStateCurrentValue: state ?? 'GA',
  });
  const isIncomplete = !state || !number || Boolean(errors[STATE] || errors[NUMBER]);

  const update = () => {
    const options = { shouldDirty: true, shouldTouch: true };
    setValue(licensePlateStateName, getValues(STATE) || null, options);
    setValue(licensePlateNumberName, getValues(NUMBER) || null, options);
    setValue(isTempTagName, getValues(IS_TEMP_TAG) ?? false, options);
  };

  return (
    <VehicleFormCustomInputLayout
      title="License Plate"
      customInputNames={[STATE, NUMBER, IS_TEMP_TAG]}
      isUpdateDisabled={!isDirty || (isChargePerVehicle && isIncomplete)}
      onUpdate={update}
    >
      <FormRow>
        <FormRow.Select
          name={STATE}
          label="License Plate State"
          items={states}
          defaultValue={initialState}
          rules={licensePlateStateRules}
          showIcon={false}
        />
      </FormRow>
      <FormRow>
        <FormRow.Input
          useOnBottomSheet
          name={NUMBER}
          label="License Plate Number"
          defaultValue={initialNumber}
          rules={licensePlateNumberRules}
          autoCapitalize="characters"
          formatValue={text => text.toUpperCase()}
        />
      </FormRow>
      {isTempTagFormValue != null && (
        <FormRow>
          <FormRow.Checkbox name={IS_TEMP_TAG} label="Temporary Tag" defaultValue={isTempTagFormValue} />
        </FormRow>
      )}
    </VehicleFormCustomInputLayout>
  );
}

// The sheet's own fields.
const STATE = 'licensePlateStateCustomBottomSheet';
const NUMBER = 'licensePlateNumberCustomBottomSheet';
const IS_TEMP_TAG = 'isTempTagCustomBottomSheet';
