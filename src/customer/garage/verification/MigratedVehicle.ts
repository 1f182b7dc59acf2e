/** What the earlier point-of-sale system knew of a vehicle that came from there. */
export interface MigratedVehicle {
  vehicle_id: number;
  migrated_year: number | null;
  migrated_make: string | null;
  migrated_model: string | null;
  migrated_body: string | null;
  license_plate_state: string | null;
  license_plate_number: string | null;
}
