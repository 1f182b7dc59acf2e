/** How an account is charged. Only under `ChargePerVehicleMulti` has each vehicle a membership of its own. */
export enum EAccountApproach {
  ChargePerUser = 'ChargePerUser',
  // The platform's word is shorter than the name.
  ChargePerVehicleMulti = 'ChargePerVehicle',
  ChargePerVehicleSingle = 'ChargePerVehicleSingle',
  ChargePerWash = 'ChargePerWash',
}
