import type { AttendantCount, ScoreCard } from './ScoreCard';

/** How often each kind of wash was sold, and how often a plan has paid for it. */
export function countWashes({ washesByWashType, washData }: ScoreCard) {
  if (!washesByWashType || !washData) return [];
  return washesByWashType.map(({ count = 0, ...washType }) => {
    const washes = washData.filter(({ washTypeExtId }) => washTypeExtId === washType.washTypeExtId);
    const planWashesCount = washes.filter(({ isMember }) => isMember).length;
    return {
      ...washType,
      planWashesCount,
      retailWashesCount: washes.length - planWashesCount,
      // The server's own figure, which may know of more washes than it tells of.
      totalCount: count,
    };
  });
}

interface Sales {
  memberSignupsCount: number;
  /** Washes that no plan has paid for. */
  retailWashesCount: number;
}

/** What each attendant has won. Who has only sold single washes isn't listed. */
export function countSignUps({ membershipSignupsByAttendant, loyaltySignupsByAttendant, washData }: ScoreCard) {
  const members = membershipSignupsByAttendant ?? [];
  const loyalty = loyaltySignupsByAttendant ?? [];
  const names = new Map<string, string>();
  for (const { attendantExtId, attendantName } of [...members, ...loyalty]) {
    if (!names.has(attendantExtId)) names.set(attendantExtId, attendantName);
  }

  return [...names].map(([attendantExtId, attendantName]) => {
    const retailWashesCount =
      washData?.filter(wash => !wash.isMember && wash.attendantExtId === attendantExtId).length ?? 0;
    const memberSignupsCount = getCount(members, attendantExtId);
    return {
      attendantExtId,
      attendantName,
      memberSignupsCount,
      retailWashesCount,
      loyaltySignupsCount: getCount(loyalty, attendantExtId),
      conversionRate: getConversionRate([{ memberSignupsCount, retailWashesCount }]),
    };
  });
}

const getCount = (counts: AttendantCount[], id: string) =>
  counts.findLast(({ attendantExtId }) => attendantExtId === id)?.count ?? 0;

/** How many of a hundred who had come for a single wash have joined a plan. */
export function getConversionRate(rows: Sales[]) {
  const sum = (counts: number[]) => counts.reduce((total, count) => total + count, 0);
  const joined = sum(rows.map(({ memberSignupsCount }) => memberSignupsCount));
  const asked = joined + sum(rows.map(({ retailWashesCount }) => retailWashesCount));
  return asked ? Math.round((joined / asked) * 1000) / 10 : 0;
}
