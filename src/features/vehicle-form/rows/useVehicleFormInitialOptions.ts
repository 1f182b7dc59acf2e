import { useVehicleFormVinOption } from '@/features/vehicle-form/vin/useVehicleFormVinOption';
import type { OptionsListOption } from '@/ui';
import { useLevelRows } from './useLevelRows';
import { type LicensePlateOptions, useLicensePlateRow } from './useLicensePlateRow';
import { useVehicleFormNextOptionStyles } from './useVehicleFormNextOptionStyles';

export interface VehicleFormOptions extends LicensePlateOptions {
  /** Stands above the others. */
  accountsOption?: OptionsListOption;
}

/** What the form asks for. Each row opens what it is filled in with, and gets a check when it is. */
export function useVehicleFormInitialOptions({ accountsOption, ...plate }: VehicleFormOptions): OptionsListOption[] {
  const { rows, isDescribed } = useLevelRows();
  const getHighlight = useVehicleFormNextOptionStyles();
  const vinHighlight = getHighlight(!rows[0]?.active);
  const vin = useVehicleFormVinOption().map(row => ({ ...row, ...vinHighlight }));
  const licensePlate = useLicensePlateRow(plate, isDescribed);

  return [...(accountsOption ? [accountsOption] : []), ...vin, ...rows, licensePlate];
}
