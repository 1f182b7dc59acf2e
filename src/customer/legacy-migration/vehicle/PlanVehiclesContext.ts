import { initializeContext } from '@/core';
import type { PosPlanId } from '@/features/legacy-migration/PosPlan';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';

/** What one run of the migration knows of the car of a plan. Whoever goes back a step finds it again. */
export interface PlanVehicle {
  /** As the customer has described it last. */
  details?: VehicleFormValues;
  /** Only of a car that was added for the plan. The others were there before, and stay. */
  addedId?: number;
}

interface PlanVehiclesValue {
  planVehicles: Partial<Record<PosPlanId, PlanVehicle>>;
  changePlanVehicle: (posPlanId: PosPlanId, changes: PlanVehicle) => void;
}

export const [PlanVehiclesContext, usePlanVehicles, PlanVehiclesContextProvider] =
  initializeContext<PlanVehiclesValue>('Plan Vehicles');
