import type { AccountVehicle } from '@/core';
import { findNewVehicle } from './findNewVehicle';

function vehicle(vehicleId: number, license_plate_number: string | null, last_modified: string) {
  return { vehicleId, vehicle: { license_plate_state: 'WI', license_plate_number, last_modified } } as AccountVehicle;
}

const OLD = vehicle(1, 'WSH123', '2026-01-03T00:00:00.000Z');
const PLATELESS = vehicle(2, null, '2026-01-01T00:00:00.000Z');
const LATER = vehicle(3, 'WSH777', '2026-01-02T00:00:00.000Z');
const PLATE = { license_plate_state: 'WI', license_plate_number: 'WSH123' };

test.each([
  ['the one that was not there before, though another was changed later', undefined, [OLD, PLATELESS], PLATELESS],
  ['the latest, where someone else has added one too', undefined, [OLD, PLATELESS, LATER], LATER],
  ['the one with the plate', { ...PLATE, license_plate_number: 'WSH777' }, [OLD, LATER, PLATELESS], LATER],
  ['the one that had the plate already', PLATE, [OLD], OLD],
  [
    'the one whose plate the server writes in its own way',
    { ...PLATE, license_plate_number: 'wsh777' },
    [LATER],
    LATER,
  ],
  ['none, where nothing has come', undefined, [OLD], undefined],
])('the vehicle that was added is %s', (_, plate, after, expected) => {
  expect(findNewVehicle([OLD], after, plate)).toBe(expected);
});
