import { getAccountTypeFromId, getAccountTypeIdFromType } from './accountTypes';

test('an account type is known by its id and by its text', () => {
  expect(getAccountTypeFromId(3)).toBe('Fleet Pay Per Wash');
  expect(getAccountTypeIdFromType('Fleet Pay Per Wash')).toBe(3);
});

test('an unknown account type is refused by name', () => {
  expect(() => getAccountTypeFromId(5)).toThrow('Unknown account type ID: 5');
  expect(() => getAccountTypeIdFromType('FleetPayPerWash')).toThrow('Unknown account type: FleetPayPerWash');
});
