/** The steps of the plan wizard, by which they are found. */
export enum EPlanSignupStep {
  AddVehicle = 'Add Vehicle',
  SelectVehicle = 'Select Vehicle',
  Plans = 'Plans',
  PlanUpSells = 'Plan add ons',
  Terms = 'Terms',
  Payment = 'Payment',
  Signature = 'Signature',
}
