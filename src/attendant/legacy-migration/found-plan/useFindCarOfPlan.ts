import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { findVehicleForPlan, type Plate } from './findVehicleForPlan';

/** Gives the car of the customer's account that a plan with that plate goes to. */
export function useFindCarOfPlan() {
  const accountVehicles = useUserContextAttendantApp().impersonatedUserZudContext?.accountContext.accountVehicles;
  const { vehicleId, isVehicleChosen } = useVehicleContextAttendantApp();

  return (plate: Plate, newVehicle?: VehicleFormValues) =>
    findVehicleForPlan(accountVehicles ?? [], {
      vehicleId: isVehicleChosen && !newVehicle ? vehicleId : null,
      ...plate,
    });
}
