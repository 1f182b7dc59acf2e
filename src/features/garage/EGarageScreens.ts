/** The routes of the garage, which both apps have. */
export enum EGarageScreens {
  Initial = 'Initial',
  AddVehicle = 'Add Vehicle',
  EditVehicle = 'Edit Vehicle',
  ModifyPlan = 'Modify Plan',
  ModifyVehicle = 'Modify Vehicle',
  ScanRFID = 'ScanRFID',
}
