import { countSignUps, countWashes, getConversionRate } from './countSales';
import type { ScoreCard, SoldWash } from './ScoreCard';

const wash = (washTypeExtId: string | null, attendantExtId: string | null, isMember = false) =>
  ({ washTypeExtId, attendantExtId, isMember }) as SoldWash;

const DAY: ScoreCard = {
  heroMetrics: {},
  washesByWashType: [{ washTypeExtId: 'bright', count: 9 }, { washTypeExtId: 'gloss' }],
  washData: [wash('bright', 'andy'), wash('bright', 'andy'), wash('bright', 'leah', true), wash(null, 'nick')],
  membershipSignupsByAttendant: [
    { attendantExtId: 'andy', attendantName: 'Andy', count: 1 },
    { attendantExtId: 'leah', attendantName: 'Leah', count: 3 },
  ],
  loyaltySignupsByAttendant: [
    { attendantExtId: 'rita', attendantName: 'Rita', count: 2 },
    { attendantExtId: 'andy', attendantName: 'Andrew', count: 4 },
  ],
};

test('washes are counted by how they were paid, beside the total that the server gives', () => {
  expect(
    countWashes(DAY).map(({ retailWashesCount, planWashesCount, totalCount }) => [
      retailWashesCount,
      planWashesCount,
      totalCount,
    ]),
  ).toEqual([
    [2, 1, 9],
    [0, 0, 0],
  ]);
  expect(countWashes({ ...DAY, washData: undefined })).toEqual([]);
});

test('attendants are listed with what they have won, not for single washes alone', () => {
  const rows = countSignUps(DAY);
  expect(
    rows.map(row => [row.attendantName, row.memberSignupsCount, row.conversionRate, row.loyaltySignupsCount]),
  ).toEqual([
    ['Andy', 1, 33.3, 4],
    ['Leah', 3, 100, 0],
    ['Rita', 0, 0, 2],
  ]);
  // Four of six, not the mean of the three rates.
  expect(getConversionRate(rows)).toBe(66.7);
});
