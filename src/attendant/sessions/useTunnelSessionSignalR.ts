import { useRef } from 'react';
import { getRetryDelay } from '@/attendant/live/getRetryDelay';
import { usePolling } from '@/attendant/live/usePolling';
import { GROUP_CONTEXT_NOT_READY, useSignalRGroup } from '@/attendant/live/useSignalRGroup';
import { useSignalRMethod } from '@/attendant/live/useSignalRMethod';
import { EEndpointType } from '@/common';
import { useMountedRef, useOnChange, useToRef, wait } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { useSessionList } from './lists/useSessionList';

/**
 * Keeps the list of cars as it is at the site: the hub tells of each change, and while it doesn't, the server is asked
 * again and again. Gives whether that is so.
 */
export function useTunnelSessionSignalR(list: ReturnType<typeof useSessionList>) {
  const latestList = useToRef(list);
  const locationId = useLocationContext().currentLocation?.external_id__c;

  const group = useSignalRGroup(
    EEndpointType.Attendant,
    'tunnel-session',
    locationId ? () => ({ locationId }) : GROUP_CONTEXT_NOT_READY,
  );
  const mounted = useMountedRef();
  /** What the hub has told isn't told again. A car that has just got its wash would be sold another one. */
  const insist = async (attempt: () => Promise<boolean>) => {
    for (let attempts = 1; mounted.current && attempts <= MOST_ATTEMPTS; attempts++) {
      if (await attempt()) return;
      await wait(getRetryDelay(attempts));
    }
  };
  /** Answers whether it worked. */
  const load = async (sessionId: string) => {
    const { getSession, refreshTunnelSession } = latestList.current;
    if (getSession(sessionId)) {
      return refreshTunnelSession(sessionId).then(
        () => true,
        () => false,
      );
    }
    // The hub may still tell of the site before, when its group couldn't be left. Only a site's list says who is there.
    for (const category of SEARCH_ORDER) {
      const answer = await latestList.current.refreshIfAsked(category);
      if (!answer) return false;
      const isFound = answer.some(({ sessionData }) => sessionData.id === sessionId);
      // A list that could not be loaded before comes with the next car.
      if (isFound && !Object.values(latestList.current.categories).some(({ hasFailed }) => hasFailed)) break;
    }
    return true;
  };
  const method = useSignalRMethod('TUNNEL_SESSION___Update', ({ sessionId }: { sessionId: string }) =>
    insist(() => load(sessionId)),
  );
  const isLive = !!group?.value && !!method?.value?.subscribed;

  useOnChange(() => {
    if (locationId) list.refreshLoadedSessions();
  }, [locationId]);
  // The hub doesn't repeat what happened before it was there.
  useOnChange(() => {
    if (isLive) insist(async () => (await latestList.current.refreshLoadedSessions()).every(Boolean));
  }, [isLive]);

  const running = useRef<Promise<unknown>>(undefined);
  /** On a slow line an answer is waited for; the next question would make it worthless. */
  const fetchValue = () => {
    if (running.current) return running.current;
    const asking = latestList.current.refreshActiveExteriorSessions().finally(() => {
      running.current = undefined;
    });
    running.current = asking;
    return asking;
  };
  const options = { fetchValue, interval: POLL_MS, stopCondition: () => isLive };
  const [, , setPolling] = usePolling(options);
  useOnChange(() => setPolling(options), [isLive]);

  return { pollingMode: !isLive };
}

const POLL_MS = 3000;
const MOST_ATTEMPTS = 5;
/** A car that isn't listed has most likely just come. Those that have left are hundreds by the evening. */
const SEARCH_ORDER = ['activeExterior', 'interior', 'completeExterior'] as const;
