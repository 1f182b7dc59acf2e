import { use } from 'react';
import { useFormContext, useFormState, useWatch } from 'react-hook-form';
import { STRICT_VIN_REGEX_STRING } from '@/common';
import { OCRScanLookupIconButton } from '@/features/vehicle-capture/OCRScanLookupIconButton';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { EVehicleFormRouteName } from '@/features/vehicle-form/EVehicleFormRouteName';
import { VehicleFormCustomInputLayout } from '@/features/vehicle-form/sheets/VehicleFormCustomInputLayout';
import type { VehicleFormRoutes } from '@/features/vehicle-form/useVehicleFormRoutes';
import { BottomSheetContext, FormRow } from '@/ui';
import { useVINLookupVehicleForm } from './useVINLookupVehicleForm';

type VehicleFormVINInputProps = {
  /** Of the screen from which the sheet was opened. */
  nav: VehicleFormRoutes;
};

/** The content of a sheet that asks for a VIN, by which the vehicle form is then filled. */
export function VehicleFormVINInput({ nav }: VehicleFormVINInputProps) {
  const { closeBottomSheetModal } = use(BottomSheetContext);
  const { control, getValues, setValue } = useFormContext();
  const { errors } = useFormState({ control });
  const { vehicleInitialValues } = use(EvoxDataContext);
  const { executeVINLookup } = useVINLookupVehicleForm();

  const initialVin = getValues('vin') ?? vehicleInitialValues?.vin;
  const vin = useWatch({ control, name: VIN, defaultValue: initialVin });

  const update = () => {
    setValue('vin', vin, { shouldDirty: true, shouldTouch: true });
    executeVINLookup(vin).catch(() => {
      // Reported by the request. The vehicle can still be described by hand.
    });
  };

  return (
    <VehicleFormCustomInputLayout
      title="VIN"
      customInputNames={[VIN]}
      isUpdateDisabled={!vin || Boolean(errors[VIN])}
      onUpdate={update}
    >
      <OCRScanLookupIconButton
        styles={{ alignSelf: 'flex-end' }}
        onClick={() => {
          closeBottomSheetModal();
          nav.navigate('VehicleForm', { screen: EVehicleFormRouteName.VINLookupVehicleForm });
        }}
      />
      <FormRow>
        <FormRow.Input
          useOnBottomSheet
          name={VIN}
          label="VIN"
          defaultValue={initialVin}
          rules={{ required: true, pattern: { value: new RegExp(STRICT_VIN_REGEX_STRING), message: 'Invalid VIN' } }}
          autoCapitalize="characters"
          formatValue={text => text.toUpperCase()}
        />
      </FormRow>
    </VehicleFormCustomInputLayout>
  );
}

/** The sheet's own field. */
const VIN = 'vinCustomBottomSheet';
