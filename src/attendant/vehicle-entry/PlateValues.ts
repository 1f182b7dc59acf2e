import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';

/** What staff tell of a car without describing it: its plate, or where it has none its tag. */
export interface PlateValues
  extends Pick<VehicleFormValues, 'license_plate_state' | 'license_plate_number' | 'is_temp_tag' | 'rfid_number'> {
  does_not_have_license_plate: boolean;
}
