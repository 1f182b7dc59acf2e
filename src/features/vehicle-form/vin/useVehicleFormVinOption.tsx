import { useFormState } from 'react-hook-form';
import { useBrandingContext } from '@/core';
import { OCRScanLookupIconButton } from '@/features/vehicle-capture/OCRScanLookupIconButton';
import { EVehicleFormRouteName } from '@/features/vehicle-form/EVehicleFormRouteName';
import { useVehicleFormBottomSheet } from '@/features/vehicle-form/sheets/useVehicleFormBottomSheet';
import { useVehicleFormValues } from '@/features/vehicle-form/state/useVehicleFormValues';
import { useVehicleFormContext } from '@/features/vehicle-form/state/VehicleFormContext';
import { useVehicleFormRoutes } from '@/features/vehicle-form/useVehicleFormRoutes';
import type { OptionsListOption } from '@/ui';
import { VehicleFormVINInput } from './VehicleFormVINInput';

/** The vehicle form's row for the VIN, for tenants that want to know it. */
export function useVehicleFormVinOption(): OptionsListOption[] {
  const { info } = useBrandingContext();
  const nav = useVehicleFormRoutes();
  const { vin } = useVehicleFormValues();
  const { isValidating, errors } = useFormState({ control: useVehicleFormContext().control });
  const openSheet = useVehicleFormBottomSheet(<VehicleFormVINInput nav={nav} />);
  if (!info?.capture_vin_on_vehicle) return [];

  const scan = () => nav.navigate('VehicleForm', { screen: EVehicleFormRouteName.VINLookupVehicleForm });
  const isComplete = vin && !isValidating && !errors.vin;
  return [
    {
      label: vin || 'VIN',
      iconLeft: 'pound',
      ...(isComplete && { iconRight: 'check-bold' }),
      sideButton: <OCRScanLookupIconButton onClick={scan} />,
      action: vin ? openSheet : scan,
    },
  ];
}
