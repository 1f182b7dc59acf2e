import { CUSTOM_VALUE } from '@/features/vehicle-form/customVehicleItems';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { type RequiredField, validateRequired } from './validateRequired';

const CUSTOMER = { isChargePerVehicle: true, actsForCustomer: false };
const STAFF = { ...CUSTOMER, actsForCustomer: true };
const CHARGED_AS_A_WHOLE = { ...CUSTOMER, isChargePerVehicle: false };

test.each<[string, RequiredField, VehicleFormValues, typeof CUSTOMER, boolean]>([
  ['customers fill in every level', 'make', {}, CUSTOMER, false],
  ['an own entry needs its text', 'make', { make: CUSTOM_VALUE }, CUSTOMER, false],
  ['an own entry with its text will do', 'make', { make: CUSTOM_VALUE, makeCustom: 'Nash' }, CUSTOMER, true],
  ['staff may leave out the vehicle', 'make', {}, STAFF, true],
  ['staff may not leave out half of it', 'make', { year: 2020 }, STAFF, false],
  ['a plan for the vehicle needs its plate', 'license_plate_number', {}, STAFF, false],
  ['a plan for the account needs none', 'license_plate_number', {}, CHARGED_AS_A_WHOLE, true],
])('%s', (_, field, values, circumstances, isValid) =>
  expect(validateRequired(field, values, circumstances)).toBe(isValid),
);
