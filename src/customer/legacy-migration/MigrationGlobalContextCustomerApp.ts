import { initializeContext } from '@/core';
import type { VehicleFormValues } from '@/features/garage/VehicleFormValues';
import type { FindPosPlanResult } from '@/features/legacy-migration/PosPlan';

/** What the customer's way from the earlier point-of-sale system carries from screen to screen. */
export interface MigrationGlobalContextValue {
  /** What was found last. */
  migratedPlanData?: FindPosPlanResult;
  setMigratedPlanData: (found?: FindPosPlanResult) => void;
  /** The vehicle that was being added when its plate turned out to have a membership. */
  pendingVehicleDetailsFromGarageAdd?: PendingVehicleDetails;
  setPendingVehicleDetailsFromGarageAdd: (vehicle?: PendingVehicleDetails) => void;
}

export type PendingVehicleDetails = Omit<
  VehicleFormValues,
  'license_plate_state' | 'license_plate_number' | 'is_temp_tag' | 'vin' | 'rfid_number'
>;

export const [
  MigrationGlobalContextCustomerApp,
  useMigrationGlobalContextCustomerApp,
  MigrationGlobalContextProviderCustomerApp,
] = initializeContext<MigrationGlobalContextValue>('Migration Global Context Customer App');
