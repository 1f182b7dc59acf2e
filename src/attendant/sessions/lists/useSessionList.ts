import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { useFetchTunnelSession, useFetchTunnelSessions } from '@/attendant/sessions/useFetchTunnelSessions';
import { ACTIVE_EXTERIOR_STATUS_IDS, COMPLETED_EXTERIOR_STATUS_IDS, type ETunnelSessionStatusId } from '@/common';
import { useLatestRequest, useOwnedState, useToRef } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { mergeSessions } from './mergeSessions';

export type SessionCategory = 'activeExterior' | 'completeExterior' | 'interior';

/** How far the load of a category is. What was loaded once stays when a later load fails. */
interface CategoryState {
  isLoading: boolean;
  wasAsked: boolean;
  hasAnswered: boolean;
  hasFailed: boolean;
}

interface SessionList {
  sessions: TunnelSession[];
  categories: Record<SessionCategory, CategoryState>;
}

/** The cars at the current site. Nothing is asked until someone wants to know. */
export function useSessionList() {
  const locationId = useLocationContext().currentLocation?.external_id__c;
  const [list, setList] = useOwnedState(locationId, NOTHING_LISTED);
  const latest = useToRef(list);

  const change = (getChanges: (previous: SessionList) => Partial<SessionList>) =>
    setList(previous => ({ ...previous, ...getChanges(previous) }));
  const changeCategory = (category: SessionCategory, changes: Partial<CategoryState>) =>
    change(({ categories }) => ({
      categories: { ...categories, [category]: { ...categories[category], ...changes } },
    }));

  const fetchSession = useFetchTunnelSession();
  const { getActiveExteriorTunnelSessions, getCompleteExteriorTunnelSessions, getInteriorTunnelSessions } =
    useFetchTunnelSessions();
  const fetchers: Record<SessionCategory, () => Promise<TunnelSession[]>> = {
    activeExterior: getActiveExteriorTunnelSessions,
    completeExterior: getCompleteExteriorTunnelSessions,
    interior: getInteriorTunnelSessions,
  };
  const requests = {
    activeExterior: useLatestRequest(locationId),
    completeExterior: useLatestRequest(locationId),
    interior: useLatestRequest(locationId),
  };

  /** Ends when the answer is in the list, and gives it. There is none after a failure, which the request reports. */
  const refresh = async (category: SessionCategory) => {
    const isLatest = requests[category].begin();
    const listedBefore = latest.current.sessions;
    changeCategory(category, { isLoading: true, wasAsked: true, hasFailed: false });

    const answer = await fetchers[category]().catch(() => undefined);
    if (!isLatest()) return answer;
    if (answer) {
      const statusIds = STATUS_IDS[category];
      change(({ sessions }) => ({ sessions: mergeSessions(sessions, answer, { statusIds, listedBefore }) }));
    }
    changeCategory(category, answer ? { isLoading: false, hasAnswered: true } : { isLoading: false, hasFailed: true });
    return answer;
  };
  const refreshIfAsked = async (category: SessionCategory) =>
    latest.current.categories[category].wasAsked ? refresh(category) : [];

  return {
    sessions: list.sessions,
    categories: list.categories,
    /** For those who were drawn before the latest news. */
    getSession: (id: string) => latest.current.sessions.find(({ sessionData }) => sessionData.id === id),

    refreshActiveExteriorSessions: () => refresh('activeExterior'),
    refreshCompleteExteriorSessions: () => refresh('completeExterior'),
    refreshInteriorSessions: () => refresh('interior'),
    /** Loads nothing that nobody has wanted to see yet. */
    refreshIfAsked,
    /** All that was asked for so far. */
    refreshLoadedSessions: () =>
      Promise.all([refresh('activeExterior'), refreshIfAsked('completeExterior'), refreshIfAsked('interior')]),

    async refreshTunnelSession(sessionId: string) {
      const session = await fetchSession(sessionId);
      if (session) change(({ sessions }) => ({ sessions: mergeSessions(sessions, [session]) }));
      return session;
    },
  };
}

const NOT_ASKED: CategoryState = { isLoading: false, wasAsked: false, hasAnswered: false, hasFailed: false };

const NOTHING_LISTED: SessionList = {
  sessions: [],
  categories: { activeExterior: NOT_ASKED, completeExterior: NOT_ASKED, interior: NOT_ASKED },
};

/** An answer lacks those that have left, but only of these statuses. */
const STATUS_IDS: Record<SessionCategory, readonly ETunnelSessionStatusId[]> = {
  activeExterior: ACTIVE_EXTERIOR_STATUS_IDS,
  completeExterior: COMPLETED_EXTERIOR_STATUS_IDS,
  interior: [],
};
