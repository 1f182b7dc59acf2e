import { initializeContext } from '@/core';
import type { AdditionalPosPlan, FindPosPlanResult } from '@/features/legacy-migration/PosPlan';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';

/** How it stands with the customer's way from the earlier point-of-sale system, and what it carries along. */
export interface MigrationGlobalContextValue {
  /** Whether the tenant's customers may bring their plans along themselves. */
  isMigrationOn: boolean;
  isUserMigrated: boolean;
  isUserMigratedLoading: boolean;
  /** Answers the other plans that wait. It never fails. */
  refreshIsUserMigrated: () => Promise<AdditionalPosPlan[]>;
  /** What else the customer holds in the earlier system. */
  additionalPlansImported: AdditionalPosPlan[];

  /** Off while the customer is asked for an earlier plan before they get into the app. */
  migrationGuardComplete: boolean;
  setMigrationGuardComplete: (isComplete: boolean) => void;

  /** What was found last. */
  migratedPlanData?: FindPosPlanResult;
  setMigratedPlanData: (found?: FindPosPlanResult) => void;
  /** The vehicle that was being added when its plate turned out to have a membership. */
  pendingVehicleDetailsFromGarageAdd?: PendingVehicleDetails;
  setPendingVehicleDetailsFromGarageAdd: (vehicle?: PendingVehicleDetails) => void;
}

/** All but the plate, which the plan has too. */
export type PendingVehicleDetails = Omit<
  VehicleFormValues,
  'license_plate_state' | 'license_plate_number' | 'is_temp_tag'
>;

export const [
  MigrationGlobalContextCustomerApp,
  useMigrationGlobalContextCustomerApp,
  MigrationGlobalContextProviderCustomerApp,
] = initializeContext<MigrationGlobalContextValue>('Migration Global Context Customer App');
