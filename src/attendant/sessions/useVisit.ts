import { useEffect, useEffectEvent } from 'react';
import { useFetchDataByKey, useOwnedState } from '@/core';
import { isLater } from './lists/mergeSessions';
import { readVisit } from './readVisit';
import type { TunnelSession } from './TunnelSession';
import { useFetchTunnelSession } from './useFetchTunnelSessions';

/**
 * The record of a visit, until the car drives off. The list may lack it before: without the hub it holds only the cars
 * that wait for their wash, and at another site none of these.
 */
export function useVisit(id: string | undefined, listed: TunnelSession | undefined) {
  const fetchSession = useFetchTunnelSession();
  const [lastListed, setLastListed] = useOwnedState(id, listed);
  if (listed && listed !== lastListed) setLastListed(listed);

  const fetchAnswer = async (wanted: string) => ({ session: await fetchSession(wanted) });
  const asked = useFetchDataByKey(!listed && lastListed ? id : undefined, fetchAnswer, { followsAccount: false });
  const { session, isFollowed } = readVisit({ listed, lastListed, answer: asked.data, error: asked.error });

  const askAgain = useEffectEvent(async () => {
    const found = id && (await fetchSession(id));
    if (found) asked.setData(held => (held?.session && !isLater(found, held.session) ? held : { session: found }));
  });
  // Nobody tells of a car that isn't in the list.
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

  return session;
}

const ASK_AGAIN_MS = 3000;
