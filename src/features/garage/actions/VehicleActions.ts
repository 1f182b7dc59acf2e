/** What the screen of a vehicle can do with it and its plan. Those that answer later fail with an error. */
export interface VehicleActions {
  /** Keeps the plans of these vehicles, which are set to end. */
  reactivateVehicleSubscription: (modification: { vehicleIds: number[] }) => Promise<unknown>;
  extendVehicleSubscription: (vehicleId: number) => Promise<unknown>;
  /** These two are for accounts that are charged as a whole. */
  reactivateSubscription: () => Promise<unknown>;
  extendSubscription: () => Promise<unknown>;
  unpauseVehicleSubscription: (vehicleId: number) => Promise<unknown>;
  /** Another vehicle is selected then. */
  removeSelectedVehicleInStorage: () => Promise<unknown>;
  /** Leaves the screen of a vehicle that is gone. */
  onRemoveVehicle: () => void;
}
