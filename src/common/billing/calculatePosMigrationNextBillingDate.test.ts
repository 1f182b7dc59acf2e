import { calculatePosMigrationNextBillingDate } from './calculatePosMigrationNextBillingDate';
import { EIntervalType } from './EIntervalType';

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-03-10T12:00:00Z') }));
afterEach(() => jest.useRealTimers());

test.each([
  ['a date that lies ahead stays', '2024-03-10T12:00:01Z', EIntervalType.MONTH, 1, '2024-03-10T12:00:01.000Z'],
  ['this very moment has passed', '2024-03-10T12:00:00Z', EIntervalType.DAY, 1, '2024-03-11T12:00:00.000Z'],
  ['several terms behind', '2023-12-20T00:00:00Z', EIntervalType.MONTH, 1, '2024-03-20T00:00:00.000Z'],
  ['the 31st survives February', '2024-01-31T00:00:00Z', EIntervalType.MONTH, 1, '2024-03-31T00:00:00.000Z'],
  ['the 31st in a month of 30 days', '2024-01-31T00:00:00Z', EIntervalType.MONTH, 3, '2024-04-30T00:00:00.000Z'],
  ['weeks', '2024-03-01T00:00:00Z', EIntervalType.WEEK, 4, '2024-03-29T00:00:00.000Z'],
  ['years', '2022-05-01T00:00:00Z', EIntervalType.YEAR, 1, '2024-05-01T00:00:00.000Z'],
  [
    'a price that names no interval is monthly',
    '2024-03-01T00:00:00Z',
    undefined,
    undefined,
    '2024-04-01T00:00:00.000Z',
  ],
  ['a price without a term', '2024-03-01T00:00:00Z', EIntervalType.NONE, 1, undefined],
  ['a term of no length', '2024-03-01T00:00:00Z', EIntervalType.MONTH, 0, undefined],
  ['no date at all', 'soon', EIntervalType.MONTH, 1, undefined],
])('a migrated member is next billed: %s', (_, legacyDate, interval_type, interval_count, expected) =>
  expect(
    calculatePosMigrationNextBillingDate(new Date(legacyDate), { interval_type, interval_count })?.toISOString(),
  ).toBe(expected),
);
