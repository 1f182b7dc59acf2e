import { CUSTOM_VALUE as OWN } from '@/features/vehicle-form/customVehicleItems';
import { createOptions, createYearOptions } from './EvoxOption';
import { matchVehicle } from './matchVehicle';

const RED = { id: 7, vif_id: 1, name: 'Red' };

/** Knows one vehicle. */
const OPTIONS = {
  year: createYearOptions([2019, 2020]),
  make: createOptions(['Ford']),
  model: createOptions(['Escape']),
  body: createOptions(['SUV']),
  color: createOptions([{ ...RED, name: 'Barn Red' }]),
};
const match = (vehicle: Parameters<typeof matchVehicle>[0]) =>
  matchVehicle(
    vehicle,
    async level => OPTIONS[level],
    () => true,
  );

const ESCAPE = { year: 2020, make: 'Ford', model: 'Escape', body: 'SUV', color: RED };
const ALL_OWN = { make: OWN, model: OWN, body: OWN, color: OWN } as const;
const PLATE = { license_plate_state: 'WI', license_plate_number: 'ABC123' };

test.each([
  ['a known vehicle stays as it is; colours are known by their id', ESCAPE, ESCAPE],
  [
    'below an unknown year all is the own entry, as far as there is such a body and colour',
    { ...ESCAPE, year: 1950, body: 'suv' },
    {
      ...{ year: OWN, yearCustom: 1950, ...ALL_OWN, makeCustom: 'Ford', modelCustom: 'Escape' },
      ...{ bodyCustom: undefined, colorCustom: 'Red' },
    },
  ],
  [
    'an own entry stays, and takes those below it along',
    { year: 2020, make: OWN, makeCustom: 'Nash', model: 'Rambler' },
    {
      ...{ year: 2020, ...ALL_OWN, makeCustom: 'Nash', modelCustom: 'Rambler' },
      ...{ bodyCustom: undefined, colorCustom: undefined },
    },
  ],
  ['what is missing stays missing', { year: 2020, vehicle_id: 3 }, { year: 2020, vehicle_id: 3 }],
  ['of a vehicle without a year only the plate counts', { ...ESCAPE, ...PLATE, year: 0, vin: 'X' }, PLATE],
] as const)('%s', async (_, given, matched) => expect(await match(given)).toEqual(matched));
