import { use } from 'react';
import { useFormState, useWatch } from 'react-hook-form';
import { CUSTOM_VALUE } from '@/features/vehicle-form/customVehicleItems';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { changeVehicleForm } from '@/features/vehicle-form/state/changeVehicleForm';
import { useVehicleFormValues } from '@/features/vehicle-form/state/useVehicleFormValues';
import { useVehicleFormContext } from '@/features/vehicle-form/state/VehicleFormContext';
import { enterCustomValue } from '@/features/vehicle-form/state/vehicleChanges';
import { VEHICLE_FORM_CUSTOM_FIELD_MAP } from '@/features/vehicle-form/vehicleLevels';
import { FormRow } from '@/ui';
import { isValidCustomYear } from './isValidCustomYear';
import { type SheetOpenerNavigation, VehicleFormCustomInputLayout } from './VehicleFormCustomInputLayout';

type TypedLevel = keyof typeof INPUTS;

/** The sheet in which customers type a year, make or model of their own. */
export function VehicleFormCustomInput({ field, nav }: { field: TypedLevel; nav: SheetOpenerNavigation }) {
  const { vehicleInitialValues } = use(EvoxDataContext);
  const form = useVehicleFormContext();
  const values = useVehicleFormValues();
  const customField = VEHICLE_FORM_CUSTOM_FIELD_MAP[field];
  const name = `${customField}BottomSheet`;
  const initialText = String(values[customField] ?? vehicleInitialValues?.[customField] ?? '');
  const text: string = useWatch({ name, defaultValue: initialText });
  const { errors } = useFormState({ name });
  const { title, ...input } = INPUTS[field];

  const rules =
    field === 'year'
      ? { required: true, validate: (typed: string) => isValidCustomYear(typed) || 'Invalid year' }
      : { required: values[field] === CUSTOM_VALUE };

  return (
    <VehicleFormCustomInputLayout
      title={title}
      isUpdateDisabled={!text || Boolean(errors[name])}
      customInputNames={[name]}
      onUpdate={() => changeVehicleForm(form, enterCustomValue(field, text))}
      nav={nav}
    >
      <FormRow>
        <FormRow.Input {...input} name={name} defaultValue={initialText} rules={rules} useOnBottomSheet />
      </FormRow>
    </VehicleFormCustomInputLayout>
  );
}

const INPUTS = {
  year: { title: 'Custom Year', label: 'Custom year', placeholder: 'Enter year', keyboardType: 'numeric' },
  make: { title: 'Custom Make', label: 'Custom make', placeholder: 'Enter make', autoCorrect: true },
  model: { title: 'Custom Model', label: 'Custom model', placeholder: 'Enter model', autoCorrect: true },
} as const;
