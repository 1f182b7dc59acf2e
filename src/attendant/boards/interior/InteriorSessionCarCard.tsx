import { type CardState, SessionCarCard } from '@/attendant/boards/cards/SessionCarCard';
import { useGetSessionCardData } from '@/attendant/boards/cards/useGetSessionCardData';
import {
  EUserType,
  getIsInteriorSessionUnpaid,
  getTunnelSessionUserType,
  maybeSetUserSuspicious,
} from '@/attendant/sessions/sessionUserType';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';

interface InteriorSessionCarCardProps {
  session: TunnelSession;
  showHeader?: boolean;
  cardState?: CardState;
}

export function InteriorSessionCarCard({ session, showHeader, cardState }: InteriorSessionCarCardProps) {
  const { isGuest, ...data } = useGetSessionCardData(session);
  const userType = maybeSetUserSuspicious(session, getTunnelSessionUserType(session, isGuest));

  return (
    <SessionCarCard
      {...data}
      cardState={cardState}
      laneName={session.sessionData.interiorLaneName}
      showHeader={showHeader}
      userType={getIsInteriorSessionUnpaid(session) ? EUserType.Unpaid : userType}
    />
  );
}
