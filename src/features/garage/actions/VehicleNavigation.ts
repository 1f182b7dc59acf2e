/** Where the screen of a vehicle leads. */
export interface VehicleNavigation {
  /** A plan for this vehicle. */
  navToMembership: () => void;
  /** Another vehicle in its place. */
  navToTransfer: () => void;
  /** Missing where the tenant offers no washes in the app. */
  navToWashScreen?: () => void;
  navToCaptureRFID: () => void;
  navToManageMembeship: () => void;
  /** Missing where plans of an earlier system aren't looked up. */
  navToMigrateMembership?: () => void;
}
