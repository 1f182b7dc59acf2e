import { getShowRealTimeOffer } from '@/attendant/sessions/plan-offers/getShowRealTimeOffer';
import { getTunnelSessionUserType, maybeSetUserSuspicious } from '@/attendant/sessions/sessionUserType';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { type CardState, SessionCarCard } from './SessionCarCard';
import { useGetSessionCardData } from './useGetSessionCardData';

interface ExteriorSessionCarCardProps {
  tunnelSession: TunnelSession;
  showHeader?: boolean;
  laneName?: string | null;
  cardState?: CardState;
}

export function ExteriorSessionCarCard({ tunnelSession, ...card }: ExteriorSessionCarCardProps) {
  const { isGuest, ...data } = useGetSessionCardData(tunnelSession);
  const { sessionRealTimeOfferOfferId, sessionRealTimeOfferStatusId } = tunnelSession.sessionData;

  return (
    <SessionCarCard
      {...data}
      {...card}
      userType={maybeSetUserSuspicious(tunnelSession, getTunnelSessionUserType(tunnelSession, isGuest))}
      showRealTimeOfferBadge={getShowRealTimeOffer(sessionRealTimeOfferOfferId, sessionRealTimeOfferStatusId)}
    />
  );
}
