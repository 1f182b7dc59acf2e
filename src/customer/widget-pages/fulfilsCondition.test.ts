import { fulfilsCondition } from './fulfilsCondition';
import type { WidgetCondition } from './WidgetPageConfig';

const facts = {
  accountApproach: 'ChargePerVehicle',
  accountType: 'Fleet Pay Per Wash',
  accountHasMembership: true,
  isInTrial: false,
  services: ['Car Wash', 'Vacuum', 'Vacuum'],
};

const group = (operator: string, ...conditions: object[]) => ({ type: 'GROUP', operator, conditions });
const services = (operator: string, ...values: string[]) => ({ type: 'SERVICES_AT_LOCATION', operator, values });
const MEMBER = { type: 'MEMBER', value: true };
const GUEST = { type: 'MEMBER', value: false };

test.each<[string, object | undefined, boolean]>([
  ['nothing asked', undefined, true],
  ['the own approach', { type: 'ACCOUNT_APPROACH', operator: 'EQ', value: 'ChargePerVehicle' }, true],
  ['another approach', { type: 'ACCOUNT_APPROACH', operator: 'NE', value: 'ChargePerVehicle' }, false],
  ['one of some types', { type: 'ACCOUNT_TYPE', operator: 'IN', values: ['Fleet', 'Fleet Pay Per Wash'] }, true],
  ['none of no types', { type: 'ACCOUNT_TYPE', operator: 'NIN' }, true],
  ['a type without its blanks', { type: 'ACCOUNT_TYPE', operator: 'EQ', value: 'FleetPayPerWash' }, false],
  ['an unknown operator', { type: 'ACCOUNT_TYPE', operator: 'eq', value: 'Fleet Pay Per Wash' }, false],
  ['a membership as text', { type: 'MEMBER', value: 'true' }, false],
  ['no trial', { type: 'IN_TRIAL', value: false }, true],
  ['some of the services', services('HAS_SOME', 'Dog Wash', 'Vacuum'), true],
  ['all of the services', services('HAS_ALL', 'Dog Wash', 'Vacuum'), false],
  ['all of no services', services('HAS_ALL'), true],
  ['all of a group', group('AND', MEMBER, GUEST), false],
  ['all of an empty group', group('AND'), true],
  ['any of a group in a group', group('OR', GUEST, group('AND', MEMBER)), true],
  ['any of an empty group', group('OR'), false],
  ['a group that is joined in an unknown way', group('and', GUEST), true],
  ['an unknown kind', { type: 'WEATHER', value: 'sunny' }, false],
])('%s', (_, condition, expected) =>
  expect(fulfilsCondition(condition as WidgetCondition | undefined, facts)).toBe(expected),
);
