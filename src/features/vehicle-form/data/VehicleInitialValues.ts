import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';

/** The vehicle on which the form opens. What else its owner puts in travels along. */
export interface VehicleInitialValues extends VehicleFormValues {
  /** The vehicle that is being changed; a new one has none. */
  vehicle_id?: number | null;
}
