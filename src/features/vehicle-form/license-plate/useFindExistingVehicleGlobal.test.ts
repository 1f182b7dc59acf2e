import type { AccountVehicle } from '@/core';
import { useFindExistingVehicleGlobal } from './useFindExistingVehicleGlobal';

const vehicles = [
  { vehicleId: 1, vehicle: { license_plate_state: null, license_plate_number: null } },
  { vehicleId: 2, vehicle: { license_plate_state: 'WI', license_plate_number: '' } },
  { vehicleId: 3, vehicle: { license_plate_state: 'WI', license_plate_number: 'abc123' } },
] as AccountVehicle[];

test.each([
  ['ABC123', 'WI', 3],
  ['ABC123', 'IL', undefined],
  [null, null, undefined],
  ['', 'WI', undefined],
])('the plate "%s" of %s belongs to vehicle %s', (number, state, vehicleId) => {
  expect(useFindExistingVehicleGlobal(vehicles)(number, state)?.vehicleId).toBe(vehicleId);
});
