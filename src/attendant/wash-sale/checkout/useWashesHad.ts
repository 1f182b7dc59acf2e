import { useFetchVisitWash } from '@/attendant/sessions/washes/useFetchVisitWash';
import { inTime } from '@/core';

/** What a car has had by now, for a question to staff. They don't wait long for it, and it never fails. */
export function useWashesHad() {
  const fetchWash = useFetchVisitWash();
  const fetchName = async (id: string) => (await fetchWash(id)).name;

  return {
    findWashes: (look: () => Promise<string[]>) => inTime(look().catch(look), [UNKNOWN]),

    async describeWashes(activityIds: string[]) {
      if (activityIds.includes(UNKNOWN)) return 'We could not check whether this vehicle already has a wash.';
      const names = await Promise.all(activityIds.map(id => inTime(fetchName(id), 'a wash')));
      return `This vehicle already has ${names.join(' and ')}.`;
    },
  };
}

/** Stands for a wash that the visit may have. */
export const UNKNOWN = 'unknown';
