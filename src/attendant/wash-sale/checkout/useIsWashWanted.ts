import { use, useRef } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { getHomeScreen } from '@/attendant/sessions/sessionKinds';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useFetchWashName } from '@/attendant/sessions/useSessionWash';
import type { IsStillWanted } from '@/features/checkout/paying/PaymentWay';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { getPurchasedWashes } from '@/features/wash-checkout/getPurchasedWashes';
import { BottomSheetContext } from '@/ui';
import { listWashesHad } from './listWashesHad';
import { useAskStaff } from './useAskStaff';

/**
 * Several tablets may serve a car. Whoever is about to sell it a wash asks the server for its visit as it is now. Where it
 * has one by then, staff read which, and sell another one only by saying so.
 */
export function useIsWashWanted(): { isWashWanted: IsStillWanted; isAsking: boolean } {
  const { served, getServed } = useServed();
  const { selectedTunnelSession, refreshTunnelSession } = useTunnelSessionsContext();
  const washes = getPurchasedWashes(useGetWashContext());
  const fetchWashName = useFetchWashName();
  const { closeBottomSheetModal } = use(BottomSheetContext);
  const openInWizard = useOpenInWizard();
  const { ask, isAsking } = useAskStaff();
  /** Beside which washes staff have sold another one, each in its sale. */
  const accepted = useRef(new Set<string>());

  const describe = async (activityIds: string[]) => {
    if (activityIds.includes(UNKNOWN)) return 'We could not check whether this vehicle already has a wash.';
    const names = await Promise.all(activityIds.map(id => fetchWashName(id).catch(() => undefined)));
    return `This vehicle already has ${names.map(name => name ?? 'a wash').join(' and ')}.`;
  };

  const isWashWanted = async () => {
    const { sale, sessionId } = served;
    if (!sessionId || !refreshTunnelSession) return true;
    const look = async () => listWashesHad(await refreshTunnelSession(sessionId), washes);
    const had = await look()
      .catch(look)
      .catch(() => [UNKNOWN]);
    const news = had.filter(id => !accepted.current.has(`${sale} ${id}`));
    if (!news.length) return true;

    const question = await describe(news);
    // Their sale was left while its card was awaited.
    if (getServed().sale !== sale) return false;
    const isWanted = await ask(`${question} Do you want to sell it another wash?`);
    if (isWanted) for (const id of news) accepted.current.add(`${sale} ${id}`);
    else if (getServed().sale === sale) {
      closeBottomSheetModal();
      openInWizard(getHomeScreen(selectedTunnelSession));
    }
    return isWanted;
  };

  return { isWashWanted, isAsking };
}

/** Stands for a wash that the visit may have. */
const UNKNOWN = 'unknown';
