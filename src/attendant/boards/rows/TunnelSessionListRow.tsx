import { Fragment, type ReactNode } from 'react';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { useGetDeviceType, ZudContainer, ZudHorizontalScrollView } from '@/ui';
import { TunnelSessionEmptyRowPlaceholder } from './TunnelSessionEmptyRowPlaceholder';
import { TunnelSessionListRowHeader, type TunnelSessionListRowHeaderProps } from './TunnelSessionListRowHeader';
import type { LaneRecord } from './useGetActiveLanesAtLocation';

interface TunnelSessionListRowProps {
  headerConfig: TunnelSessionListRowHeaderProps;
  sessions: TunnelSession[];
  lanes: LaneRecord[];
  /** Shows a place for each lane, whether a car stands there or not. */
  isLaneDisplay?: boolean;
  getSessionLaneId: (session: TunnelSession) => string | null | undefined;
  renderSessionCard: (session: TunnelSession, lane?: LaneRecord) => ReactNode;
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
  renderSessionCard,
  renderEmptyLaneCard,
  layoutType = 'list',
}: Omit<TunnelSessionListRowProps, 'headerConfig'>) {
  const { isTablet } = useGetDeviceType();
  if (!sessions.length && !isLaneDisplay) return <TunnelSessionEmptyRowPlaceholder />;

  const cars = sessions.map(session => <Fragment key={session.sessionData.id}>{renderSessionCard(session)}</Fragment>);
  if (layoutType === 'grid') {
    return (
      <ZudContainer columnsConfig={{ numColumns: isTablet ? 3 : 1, forceRespectColumns: true }} gap={4}>
        {cars.map(car => (
          <ZudContainer key={car.key} alignItems="center">
            {car}
          </ZudContainer>
        ))}
      </ZudContainer>
    );
  }

  const places = lanes.map(lane => {
    const session = sessions.find(candidate => getSessionLaneId(candidate) === lane.id);
    return (
      <Fragment key={lane.id}>
        {session ? (
          renderSessionCard(session, lane)
        ) : (
          <ZudContainer padding={1}>{renderEmptyLaneCard(lane)}</ZudContainer>
        )}
      </Fragment>
    );
  });
  return <ZudHorizontalScrollView gap={2}>{isLaneDisplay ? places : cars}</ZudHorizontalScrollView>;
}
