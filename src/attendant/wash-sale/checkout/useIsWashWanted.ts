import { use } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useSaleState } from '@/attendant/acting-for/useSaleState';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { getHomeScreen } from '@/attendant/sessions/sessionKinds';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useFetchVisitWash } from '@/attendant/sessions/washes/useFetchVisitWash';
import { getWashPlaces, listWashesHad } from '@/attendant/sessions/washes/visitWashes';
import { useToRef } from '@/core';
import type { IsStillWanted } from '@/features/checkout/paying/PaymentWay';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { getPurchasedWashes } from '@/features/wash-checkout/getPurchasedWashes';
import { BottomSheetContext } from '@/ui';
import { useAskStaff } from './useAskStaff';

/**
 * Several tablets may serve a car. Whoever is about to sell it a wash asks the server for its visit as it is now. Where it
 * has one by then, staff read which, and sell another one only by saying so.
 */
export function useIsWashWanted() {
  const { served, getServed } = useServed();
  const { selectedTunnelSession, refreshTunnelSession } = useTunnelSessionsContext();
  const places = getWashPlaces(getPurchasedWashes(useGetWashContext()));
  const fetchWash = useFetchVisitWash();
  const { closeBottomSheetModal } = use(BottomSheetContext);
  const openInWizard = useOpenInWizard();
  const { ask, isAsking } = useAskStaff();
  const [soldBeside, setSoldBeside] = useSaleState(NONE);
  // A payment asks again, in the press that began it.
  const accepted = useToRef(soldBeside);

  const describe = async (activityIds: string[]) => {
    if (activityIds.includes(UNKNOWN)) return 'We could not check whether this vehicle already has a wash.';
    const washes = await Promise.all(activityIds.map(id => fetchWash(id).catch(() => ({ name: 'a wash' }))));
    return `This vehicle already has ${washes.map(({ name }) => name).join(' and ')}.`;
  };

  const isWashWanted: IsStillWanted = async () => {
    const { sale, sessionId } = served;
    if (!sessionId || !refreshTunnelSession) return true;
    const look = async () => listWashesHad(await refreshTunnelSession(sessionId), places);
    const had = await look()
      .catch(look)
      .catch(() => [UNKNOWN]);
    const news = had.filter(id => !accepted.current.includes(id));
    if (!news.length) return true;

    const question = await describe(news);
    // The sale was left while its card was awaited.
    if (getServed().sale !== sale) return false;
    const isWanted = await ask(`${question} Do you want to sell it another wash?`, 'Sell Another Wash');
    if (isWanted) setSoldBeside(before => [...before, ...news]);
    else if (getServed().sale === sale) {
      closeBottomSheetModal();
      openInWizard(getHomeScreen(selectedTunnelSession));
    }
    return isWanted;
  };

  return { isWashWanted, isFurtherWash: soldBeside.length > 0, isAsking };
}

const NONE: string[] = [];

/** Stands for a wash that the visit may have. */
const UNKNOWN = 'unknown';
