import { useRef, useState } from 'react';
import { isSameCustomer, type ServedCustomer } from '@/attendant/acting-for/Served';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { getWizardScreen } from '@/attendant/routes/getWizardScreen';
import { useHasAccount, useOnChange } from '@/core';
import type { useSessionList } from './lists/useSessionList';
import type { TunnelSession } from './TunnelSession';
import { useReturnToHome } from './useReturnToHome';
import { useVisit } from './useVisit';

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
      serve(getCustomer(session), { vehicleId: getVehicleId(session), sessionId: id, goesOn });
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

  /** The cameras or a colleague have found out who it is. */
  const follow = (session: TunnelSession, previous?: TunnelSession) => {
    const { customer: before, vehicleId: vehicleBefore = null } = getServed();
    const customer = getCustomer(session);
    // Whom staff have named themselves is still there, though the visit doesn't know them.
    if (hasAccount(before?.userId) && !hasAccount(customer?.userId) && previous?.userData.userId !== before?.userId)
      return;
    const isSamePerson = customer?.userId === before?.userId;
    // The account that the server takes as theirs may be named later. It's still the one in which staff have begun.
    const accountId = before?.accountId ?? impersonatedUserZudContext?.accountContext.account.external_id__c;
    const isSameAccount = !customer?.accountId || customer.accountId === accountId;
    // Where the session names no account, the one that was chosen stays, and so does a car of theirs.
    const next = isSamePerson && isSameAccount ? before : customer;
    const wasChosen = isSameCustomer(next, before) && vehicleBefore !== (previous && getVehicleId(previous));
    const vehicleId = getVehicleId(session) ?? (wasChosen ? vehicleBefore : null);
    if (isSameCustomer(next, before) && vehicleId === vehicleBefore) return;

    // What the guest has chosen is still wanted. What they are about to pay was made out to them.
    const goesOn = isSamePerson || (!hasAccount(before?.userId) && !ORDERS.includes(getWizardScreen()));
    serve(next, { vehicleId, sessionId: session.sessionData.id, goesOn });
    if (!goesOn) returnToHome(session);
  };

  const owner = selected && JSON.stringify([served.sessionId, getCustomer(selected), getVehicleId(selected)]);
  const followed = useRef<{ owner?: string; session: TunnelSession }>(undefined);
  useOnChange(() => {
    const previous = followed.current;
    // A session that drops out of the list doesn't end the sale, nor does its return.
    if (!selected || owner === previous?.owner) return;
    followed.current = { owner, session: selected };
    const isSameVisit = previous?.session.sessionData.id === selected.sessionData.id;
    follow(selected, isSameVisit ? previous.session : undefined);
  }, [owner]);

  return { selected, select, isAwaited: !selected && !!awaitedId && awaitedId === served.sessionId };
}

const { PlanCheckout, RetailWashCheckout, Signature, WashBooks } = EAttendantWizardScreens;
const ORDERS: unknown[] = [PlanCheckout, RetailWashCheckout, Signature, WashBooks];

function getCustomer({ userData, vehicleData }: TunnelSession): ServedCustomer | undefined {
  return userData.userId ? { userId: userData.userId, accountId: vehicleData.accountId ?? undefined } : undefined;
}

function getVehicleId({ vehicleData }: TunnelSession) {
  return vehicleData.vehicleId ? Number(vehicleData.vehicleId) : null;
}
