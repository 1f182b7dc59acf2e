import { useEffect, useEffectEvent } from 'react';
import { ETunnelSessionStatusId } from '@/common';
import { ConnectionError, useFetchDataByKey, useOwnedState } from '@/core';
import { isLater } from './lists/mergeSessions';
import type { TunnelSession } from './TunnelSession';
import { useFetchTunnelSession } from './useFetchTunnelSessions';

/**
 * The record of a visit, until the car drives off. The list may lack it before: without the hub it holds only the cars
 * that wait for their wash, and at another site none of these.
 */
export function useVisit(id: string | undefined, listed: TunnelSession | undefined) {
  const fetchSession = useFetchTunnelSession();
  const [latest, setLatest] = useOwnedState(id, listed);
  if (listed && listed !== latest) setLatest(listed);

  const isMissing = !listed && !!latest;
  const asked = useFetchDataByKey(isMissing ? id : undefined, async wanted => ({ found: await fetchSession(wanted) }), {
    followsAccount: false,
  });
  const isRefused = !asked.data && !!asked.error && !(asked.error instanceof ConnectionError);
  const present = asked.data ? asked.data.found : latest;
  const isGone = isRefused || !present || (hasLeft(present) && !hasLeft(latest));

  const askAgain = useEffectEvent(async () => {
    const found = id && (await fetchSession(id));
    if (found) asked.setData(held => (held?.found && !isLater(found, held.found) ? held : { found }));
  });
  // Nobody tells of a car that isn't in the list.
  const isFollowed = isMissing && !isGone && !hasLeft(present);
  useEffect(() => {
    if (!isFollowed) return;
    const timer = setInterval(
      () =>
        askAgain().catch(() => {
          // Reported by the request, and soon asked again.
        }),
      ASK_AGAIN_MS,
    );
    return () => clearInterval(timer);
  }, [isFollowed]);

  if (!isMissing) return listed;
  return isGone ? undefined : present;
}

const ASK_AGAIN_MS = 3000;

function hasLeft(session?: TunnelSession) {
  const { Abandoned, Finished } = ETunnelSessionStatusId;
  return session?.sessionData.statusId === Finished || session?.sessionData.statusId === Abandoned;
}
