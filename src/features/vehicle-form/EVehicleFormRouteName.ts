/** The screens on which parts of the vehicle form are chosen. They open over the form. */
export enum EVehicleFormRouteName {
  Years = 'Years',
  Makes = 'Makes',
  Models = 'Models',
  Bodies = 'Bodies',
  BodiesCustom = 'Bodies Custom',
  Colors = 'Colors',
  ColorsCustom = 'Colors Custom',
  VINLookupVehicleForm = 'VINLookupVehicleForm',
}

export const VEHICLE_FORM_SCREEN_TITLES: Record<EVehicleFormRouteName, string> = {
  [EVehicleFormRouteName.Years]: 'Select Year',
  [EVehicleFormRouteName.Makes]: 'Select Make',
  [EVehicleFormRouteName.Models]: 'Select Model',
  [EVehicleFormRouteName.Bodies]: 'Select Body',
  [EVehicleFormRouteName.BodiesCustom]: 'Select Custom Body',
  [EVehicleFormRouteName.Colors]: 'Select Color',
  [EVehicleFormRouteName.ColorsCustom]: 'Select Custom Color',
  [EVehicleFormRouteName.VINLookupVehicleForm]: 'Scan VIN',
};
