import type { AccountVehicle } from '@/core';
import { findVehicleForPlan } from './findVehicleForPlan';

const car = (vehicleId: number, plate: string, isMember = false) =>
  ({
    vehicleId,
    vehicle: { license_plate_number: plate, license_plate_state: 'WI' },
    subscription: isMember ? { status: 'active' } : null,
  }) as AccountVehicle;

test.each([
  ['the car that is served', [car(1, 'AAA'), car(2, 'OLD')], 1, { id: 1, isTaken: false }],
  ['else the one with its plate', [car(1, 'AAA'), car(2, 'OLD')], undefined, { id: 2, isTaken: false }],
  ['not one that is a member already', [car(1, 'AAA', true), car(2, 'OLD')], 1, { id: 2, isTaken: false }],
  ['a new one', [car(1, 'AAA', true)], 1, { id: undefined, isTaken: false }],
  ['none, where the one with its plate is a member', [car(2, 'OLD', true)], 2, { id: undefined, isTaken: true }],
])('an earlier plan is for %s', (_, accountVehicles, vehicleId, { id, isTaken }) => {
  const wanted = { vehicleId, license_plate_number: 'OLD', license_plate_state: 'WI' };
  const found = findVehicleForPlan(accountVehicles, wanted);
  expect([found.vehicle?.vehicleId, found.isTaken]).toEqual([id, isTaken]);
});
