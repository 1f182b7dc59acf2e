import { initializeContext } from '@/core';

/** The ids of the vehicles that the account had when the migration began. The others were added on its way. */
export const [VehiclesBeforeMigrationContext, useVehiclesBeforeMigration, VehiclesBeforeMigrationProvider] =
  initializeContext<number[]>('Vehicles Before Migration');
