import { useRef, useState } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { getWizardScreen } from '@/attendant/routes/getWizardScreen';
import { useHasAccount, useOnChange } from '@/core';
import type { useSessionList } from './lists/useSessionList';
import type { TunnelSession } from './TunnelSession';
import { useReturnToHome } from './useReturnToHome';
import { useVisit } from './useVisit';
import { getNextServed, getVisitor } from './visitor';

export interface SelectOptions {
  /** Keeps what was chosen before the customer was known. */
  goesOn?: boolean;
}

/** The session that staff serve, and with it its customer and their car. */
export function useSelectedSession({ sessions, getSession, refreshTunnelSession }: ReturnType<typeof useSessionList>) {
  const hasAccount = useHasAccount();
  const { served, getServed, serve } = useServed();
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  const selected = useVisit(
    served.sessionId,
    sessions.find(({ sessionData }) => sessionData.id === served.sessionId),
  );
  const [awaitedId, setAwaitedId] = useState<string>();
  const returnToHome = useReturnToHome();

  const select = (id: string | null | undefined, { goesOn = false }: SelectOptions = {}) => {
    const session = id ? getSession(id) : undefined;
    if (session) {
      const { customer, vehicleId } = getVisitor(session);
      serve(customer, { vehicleId, sessionId: id, goesOn });
    } else if (id) {
      // Just made. Its customer follows with it, and nobody else is served meanwhile.
      serve(undefined, { sessionId: id, goesOn });
      setAwaitedId(id);
      refreshTunnelSession(id)
        .catch(() => refreshTunnelSession(id))
        .catch(() => {
          // Reported by the request. The car is served from the board then.
        })
        .finally(() => setAwaitedId(awaited => (awaited === id ? undefined : awaited)));
    } else {
      // Its customer goes with the next sale, which begins right after.
      serve(getServed().customer, { sessionId: null, goesOn: true });
    }
  };

  const owner = selected && JSON.stringify([served.sessionId, getVisitor(selected)]);
  const followed = useRef<{ owner?: string; session: TunnelSession }>(undefined);
  useOnChange(() => {
    const previous = followed.current;
    // A session that drops out of the list doesn't end the sale, nor does its return.
    if (!selected || owner === previous?.owner) return;
    followed.current = { owner, session: selected };
    const { id } = selected.sessionData;
    const next = getNextServed(selected, {
      previous: previous?.session.sessionData.id === id ? previous.session : undefined,
      served: getServed(),
      usualAccountId: impersonatedUserZudContext?.accountContext.account.external_id__c,
      isOrdering: ORDERS.includes(getWizardScreen()),
      hasAccount,
    });
    if (!next) return;
    const { customer, ...options } = next;
    serve(customer, { ...options, sessionId: id });
    if (!next.goesOn) returnToHome(selected);
  }, [owner]);

  return { selected, select, isAwaited: !selected && !!awaitedId && awaitedId === served.sessionId };
}

const { PlanCheckout, RetailWashCheckout, Signature, WashBooks } = EAttendantWizardScreens;
const ORDERS: unknown[] = [PlanCheckout, RetailWashCheckout, Signature, WashBooks];
