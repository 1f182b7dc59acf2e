import { EEvoxImageType } from '@/common';
import type { AccountVehicle, VehicleRecord } from '@/core';
import type { ColorRecord } from '@/features/vehicles/GarageVehicle';
import { toGarageVehicle } from '@/features/vehicles/toGarageVehicle';
import { mergeVehicles } from './mergeVehicles';
import { searchVehicles } from './searchVehicles';
import { sortVehicles } from './sortVehicles';

const DEFAULTS = { sideUrl: 'default-side', threeQuarterUrl: 'default-three-quarter' };

function vehicle(vehicleId: number, account_id: string, more: Partial<VehicleRecord> = {}): AccountVehicle {
  const row = { id: vehicleId, account_id, created: '2026-01-01T00:00:00.000Z', vif_id: -1, color_id: -1, ...more };
  return { vehicleId, vehicle: row };
}

test.each([
  ['without a selection', undefined, [1, 2, 3, 4]],
  ['with the guest vehicle selected', null, [1, 2, 3, 4]],
  ['with a vehicle selected', 3, [3, 1, 2, 4]],
  ['with one selected that is not listed', 9, [2, 4, 1, 3]],
])('the order of the garage %s', (_, selectedId, ids) => {
  const vehicles = [vehicle(1, 'b'), vehicle(2, 'a'), vehicle(3, 'b'), vehicle(4, 'a2')];
  expect(sortVehicles(vehicles, selectedId).map(({ vehicleId }) => vehicleId)).toEqual(ids);
});

test.each([
  ['a plate in other letter case', 'WSH', [1]],
  ['the beginning of an own name', 'old', [2]],
  ['a VIN stored with blanks around it', '1ftx', [3]],
  ['the middle of a plate', 'SH1', []],
  ['a blank before the text', ' wsh', []],
  ['nothing', '', [1, 2, 3]],
])('a search for %s', (_, text, ids) => {
  const vehicles = [
    vehicle(1, 'a', { license_plate_number: 'wsh123' }),
    vehicle(2, 'a', { model_label_override: 'Old Faithful' }),
    vehicle(3, 'a', { vin: ' 1FTX12345 ' }),
  ];
  expect(searchVehicles(vehicles, text).map(({ vehicleId }) => vehicleId)).toEqual(ids);
});

test('a changed account brings its own vehicles up to date, new ones first, and takes away those that it lost', () => {
  const changed = vehicle(1, 'a', { license_plate_number: 'NEW' });
  const added = vehicle(5, 'a');
  const account = { account: { external_id__c: 'a' }, accountVehicles: [changed, added] };
  const listed = [vehicle(3, 'b'), vehicle(2, 'a'), vehicle(1, 'a')];
  expect(mergeVehicles(listed, account as never)).toEqual([added, listed[0], changed]);
});

const side = { image_type_id: EEvoxImageType.Side, url: 'side' };
const threeQuarter = { image_type_id: EEvoxImageType.ThreeQuarter, url: 'three-quarter' };

test.each([
  ['both views', [side, threeQuarter], ['side', 'three-quarter']],
  ['only a side view', [side], ['side', 'side']],
  ['only a three-quarter view', [threeQuarter], ['default-side', 'default-three-quarter']],
  ['an empty side view', [{ ...side, url: '' }, threeQuarter], ['default-side', 'default-three-quarter']],
])('a vehicle with %s never mixes its own pictures with the default ones', (_, images, urls) => {
  const record: ColorRecord = {
    color: { id: 7, vif_id: 1, name: 'Red' },
    images,
    vif: { make: 'Ford', model: 'undefined' },
  };
  const shown = toGarageVehicle(vehicle(1, 'a'), record, DEFAULTS);
  expect([shown.sideUrl, shown.threeQuarterUrl]).toEqual(urls);
  expect([shown.make, shown.model]).toEqual(['Ford', 'Unknown']);
});

test('a change of plan that is still to come is the active price', () => {
  const subscription = { current_period_end: 1_780_000_000 } as AccountVehicle['subscription'];
  const changing = { ...vehicle(1, 'a', { price_id: 11 }), tempPriceId: 12, subscription };
  const shown = toGarageVehicle(changing, undefined, DEFAULTS);
  expect(shown).toMatchObject({ activePriceId: 12, renewalDate: new Date(1_780_000_000_000), make: 'Unknown' });
  expect(toGarageVehicle({ ...changing, tempPriceId: null }, undefined, DEFAULTS).activePriceId).toBe(11);
});
