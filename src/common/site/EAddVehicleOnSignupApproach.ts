/** How the vehicle is taken when an attendant signs a customer up. */
export enum EAddVehicleOnSignupApproach {
  Skip = 'SKIP',
  LicensePlateOnly = 'LICENSE_PLATE_ONLY',
  VehicleOnly = 'VEHICLE_ONLY',
  LicensePlateAndVehicle = 'LICENSE_PLATE_AND_VEHICLE',
}
