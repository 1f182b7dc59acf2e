import { type PropsWithChildren, useState } from 'react';
import { useFetchTunnelSession } from '@/attendant/sessions/useFetchTunnelSessions';
import { useModal, useMountedRef, useOnChange, useToRef, wait } from '@/core';
import type { SoldWashGoods } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import { PaidTwiceContextProvider } from './PaidTwiceContext';
import { useFetchVisitWash } from './useFetchVisitWash';
import { listWashesHad } from './visitWashes';

/** Tells staff, who decide what becomes of it: nothing is refunded by itself. */
export function PaidTwiceProvider({ children }: PropsWithChildren) {
  const fetchSession = useFetchTunnelSession();
  const fetchWash = useFetchVisitWash();
  const { isVisible, showError } = useModal();
  const mounted = useMountedRef();
  const [known] = useState(() => new Map<string, number | undefined>());
  const [notices, setNotices] = useState<string[]>([]);
  const [notice] = notices;

  // Staff may be in the next sale. It takes the place of nothing there, and comes back where something has taken its own.
  useOnChange(() => {
    if (notice && !isVisible) showError(notice, 'Paid Twice', () => setNotices(([, ...others]) => others));
  }, [notice, isVisible]);

  const findOther = async ({ request, places }: SoldWashGoods) => {
    const session = await fetchSession(String(request.tunnelSessionId));
    for (const id of listWashesHad(session, places)) {
      const { name, invoiceId } = await fetchWash(id);
      if (!invoiceId || invoiceId === request.invoiceId || known.has(id)) continue;
      known.set(id, undefined);
      return describe(name, session?.vehicleData.licensePlateNumber);
    }
    return undefined;
  };
  // Somebody else may be served by then, in whose name requests go out.
  const latest = useToRef(findOther);

  const look = async (sold: SoldWashGoods) => {
    const find = () => latest.current(sold);
    // The request reports its failure.
    const found = await find().catch(() => find().catch(() => undefined));
    if (found) setNotices(others => [...others, found]);
    return !!found;
  };

  const watch = async (sold: SoldWashGoods) => {
    if (!sold.request.tunnelSessionId) return;
    // A visit names only its latest wash. The tablet that sold it finds the other one now, and the other tablet later.
    if (await look(sold)) return;
    await wait(TIME_FOR_OTHERS_MS);
    if (mounted.current) await look(sold);
  };

  return <PaidTwiceContextProvider value={{ watch, known }}>{children}</PaidTwiceContextProvider>;
}

const describe = (wash: string, plate?: string | null) =>
  `${plate ? `The vehicle ${plate}` : 'A vehicle'} was sold two washes at the same time. The other one is ${wash}. If only one was wanted, agree with your colleague on which to refund: open it under "Wash Details" in the Daily Scorecard, and press "Refund Transaction".`;

const TIME_FOR_OTHERS_MS = 10_000;
