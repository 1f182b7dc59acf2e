import type { AccountVehicle } from '@/core';

/** The vehicles whose plate, own name or VIN begins with the text. Without a text it is all of them. */
export function searchVehicles(vehicles: AccountVehicle[], text: string | undefined): AccountVehicle[] {
  const wanted = text?.toLowerCase();
  if (!wanted) return vehicles;

  return vehicles.filter(({ vehicle: { license_plate_number, model_label_override, vin } }) =>
    [license_plate_number, model_label_override, vin].some(field => field?.trim().toLowerCase().startsWith(wanted)),
  );
}
