import { useAttendantScorecard, useFetchDataByKey, useFetchDataWithDependencies } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { AttendantCount, ScoreCard } from './ScoreCard';

export const ALL_ATTENDANTS = 'all';

export interface ScorecardFilter {
  /** The midnight that begins the day. */
  selectedDate: Date;
  /** An external id, or `ALL_ATTENDANTS`. */
  attendantId: string;
}

/** A day of the current site. What was there before stays until the answer. */
export function useGetAttendantScorecard({ selectedDate, attendantId }: ScorecardFilter) {
  const { get } = useAttendantScorecard();
  const locationExtId = useLocationContext().currentLocation?.external_id__c;
  const day = selectedDate.toISOString();

  const fetchScoreCard = async () => {
    if (!locationExtId) return null;
    const attendant = attendantId === ALL_ATTENDANTS ? '' : `&attendantExtId=${encodeURIComponent(attendantId)}`;
    const { scoreCard } = await get<{ scoreCard: ScoreCard }>(
      `?locationExtId=${encodeURIComponent(locationExtId)}&selectedDate=${day}${attendant}`,
    );
    return scoreCard;
  };

  return useFetchDataWithDependencies(fetchScoreCard, [locationExtId, day, attendantId], { followsAccount: false });
}

/** Who works at the current site. */
export function useGetScorecardAttendants() {
  const { get } = useAttendantScorecard();
  const { data, ...request } = useFetchDataByKey(
    useLocationContext().currentLocation?.external_id__c,
    id => get<{ attendants: Attendant[] }>(`attendants?locationExtId=${encodeURIComponent(id)}`),
    { followsAccount: false },
  );
  return { ...request, attendants: data?.attendants ?? [] };
}

type Attendant = Omit<AttendantCount, 'count'>;
