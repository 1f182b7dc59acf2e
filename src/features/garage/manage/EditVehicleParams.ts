/** What the route of a vehicle's screen may take away from it. */
export interface EditVehicleParams {
  disableRemoveVehicle?: boolean;
  disableUpdateVehicle?: boolean;
}
