import { type ComponentType, Fragment, type ReactNode } from 'react';
import { isSameLane } from '@/attendant/sessions/isSameLane';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { useGetDeviceType, ZudContainer, ZudHorizontalScrollView, ZudTouchableOverlay } from '@/ui';
import { TunnelSessionEmptyRowPlaceholder } from './TunnelSessionEmptyRowPlaceholder';
import { TunnelSessionListRowHeader, type TunnelSessionListRowHeaderProps } from './TunnelSessionListRowHeader';
import type { LaneRecord } from './useGetActiveLanesAtLocation';

export interface SessionCardProps {
  session: TunnelSession;
  /** The one that the card stands for, in a row of lanes. */
  lane?: LaneRecord;
  showHeader?: boolean;
}

interface CarProps extends SessionCardProps {
  SessionCard: ComponentType<SessionCardProps>;
  onOpen: (session: TunnelSession) => void;
}

export interface TunnelSessionListRowProps extends Pick<CarProps, 'SessionCard' | 'onOpen'> {
  headerConfig: TunnelSessionListRowHeaderProps;
  sessions: TunnelSession[];
  lanes: LaneRecord[];
  /** Shows a place for each lane, whether a car stands there or not. */
  isLaneDisplay?: boolean;
  getSessionLaneId: (session: TunnelSession) => string | null | undefined;
  showCardHeaders?: boolean;
  renderEmptyLaneCard: (lane: LaneRecord) => ReactNode;
  layoutType?: 'list' | 'grid';
}

/** One stage of the way through the site, with its cars. */
export function TunnelSessionListRow({ headerConfig, ...row }: TunnelSessionListRowProps) {
  return (
    <ZudContainer gap={2} paddingVertical={4}>
      <TunnelSessionListRowHeader {...headerConfig} />
      <Cars {...row} />
    </ZudContainer>
  );
}

function Cars({
  sessions,
  lanes,
  isLaneDisplay = false,
  getSessionLaneId,
  showCardHeaders: showHeader,
  renderEmptyLaneCard,
  layoutType = 'list',
  SessionCard,
  onOpen,
}: Omit<TunnelSessionListRowProps, 'headerConfig'>) {
  const { isTablet } = useGetDeviceType();
  if (!sessions.length && !isLaneDisplay) return <TunnelSessionEmptyRowPlaceholder />;

  if (layoutType === 'grid') {
    return (
      <ZudContainer columnsConfig={{ numColumns: isTablet ? 3 : 1, forceRespectColumns: true }} gap={4}>
        {sessions.map(session => (
          <ZudContainer key={session.sessionData.id} alignItems="center">
            <Car {...{ SessionCard, onOpen, session, showHeader }} />
          </ZudContainer>
        ))}
      </ZudContainer>
    );
  }

  if (!isLaneDisplay) {
    return (
      <ZudHorizontalScrollView gap={2}>
        {sessions.map(session => (
          <Car key={session.sessionData.id} {...{ SessionCard, onOpen, session, showHeader }} />
        ))}
      </ZudHorizontalScrollView>
    );
  }

  return (
    <ZudHorizontalScrollView gap={2}>
      {lanes.map(lane => {
        const session = sessions.find(candidate => isSameLane(getSessionLaneId(candidate), lane.id));
        return (
          <Fragment key={lane.id}>
            {session ? (
              <Car {...{ SessionCard, onOpen, session, lane, showHeader }} />
            ) : (
              <ZudContainer padding={1}>{renderEmptyLaneCard(lane)}</ZudContainer>
            )}
          </Fragment>
        );
      })}
    </ZudHorizontalScrollView>
  );
}

/** A component of its own: what is new of one car draws none of the others. */
function Car({ SessionCard, onOpen, session, lane, showHeader }: CarProps) {
  return (
    <ZudTouchableOverlay borderRadius="md" padding={1} onPress={() => onOpen(session)}>
      <SessionCard session={session} lane={lane} showHeader={showHeader} />
    </ZudTouchableOverlay>
  );
}
