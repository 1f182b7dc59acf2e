import { use } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { hasDrivenOff } from '@/attendant/sessions/sessionKinds';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { usePaidTwice } from '@/attendant/sessions/washes/PaidTwiceContext';
import { getWashPlaces, listWashesHad } from '@/attendant/sessions/washes/visitWashes';
import { useHasFreeWashesAttendantApp } from '@/attendant/wash-sale/members/useHasFreeWashesAttendantApp';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { getPurchasedWashes } from '@/features/wash-checkout/getPurchasedWashes';
import { BottomSheetContext } from '@/ui';
import { useAskStaff } from './useAskStaff';
import { useOpenHome } from './useOpenHome';
import { useWashesHad } from './useWashesHad';

/**
 * Several tablets may serve a car, and it may drive off. Where it has a wash by now, staff read which, and sell another one
 * only by saying so.
 */
export function useIsWashWanted() {
  const { served, getServed } = useServed();
  const { selectedTunnelSession, refreshTunnelSession } = useTunnelSessionsContext();
  const wash = useGetWashContext();
  const { hasFreeWashes, hasFreeBonusWash } = useHasFreeWashesAttendantApp();
  const { findWashes, describeWashes } = useWashesHad();
  const { known } = usePaidTwice();
  const { closeBottomSheetModal } = use(BottomSheetContext);
  const openHome = useOpenHome();
  const { ask, isAsking } = useAskStaff();

  const isWanted = async (getVisit: (sessionId: string) => Promise<TunnelSession | undefined>) => {
    const { sale, sessionId } = served;
    if (!sessionId) return true;
    const places = getWashPlaces(getPurchasedWashes(wash));
    const had = await findWashes(async () => {
      const visit = await getVisit(sessionId);
      const hasLeft = places.includes('activityId') && hasDrivenOff(visit);
      return [...(hasLeft ? [DRIVEN_OFF] : []), ...listWashesHad(visit, places)];
    });
    const news = had.filter(id => known.get(id) !== sale);
    if (!news.length) return true;

    const washes = news.filter(id => id !== DRIVEN_OFF);
    const alsoLeft = washes.length < news.length ? 'It has also left by now. ' : '';
    const question: Parameters<typeof ask> = washes.length
      ? [`${await describeWashes(washes)} ${alsoLeft}Do you want to sell it another wash?`, 'Sell Another Wash']
      : ['This vehicle has left by now. Do you want to sell it a wash all the same?', 'Sell Wash', 'Vehicle Has Left'];
    // The sale was left while its card was awaited.
    if (getServed().sale !== sale) return false;
    const isAnotherWanted = await ask(...question);
    if (isAnotherWanted) for (const id of news) known.set(id, sale);
    else if (getServed().sale === sale) {
      closeBottomSheetModal();
      openHome();
    }
    return isAnotherWanted;
  };

  const isWashWanted = () => isWanted(refreshTunnelSession);

  return {
    isAsking,
    /** Right before money is taken: the server is asked for the visit as it is now. */
    isWashWanted,
    /** An order that has to be paid needs no more than what the tablet knows. Others spend a wash at once. */
    isOrderWanted: () =>
      wash.washSelections.storedWashId || hasFreeWashes || hasFreeBonusWash
        ? isWashWanted()
        : isWanted(async () => selectedTunnelSession),
  };
}

/** Stands among the washes for a car that is no longer there. */
const DRIVEN_OFF = 'driven off';
