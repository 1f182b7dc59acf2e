import { Fragment, useMemo } from 'react';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { ELaneTypeId } from '@/common';
import { ZudDivider, ZudScrollContainer, ZudSpacer } from '@/ui';
import { BoardPlaceholder } from './BoardPlaceholder';
import { ExteriorSessionEmptyLaneCard } from './capture/ExteriorSessionEmptyLaneCard';
import { ExteriorSessionCarCard } from './cards/ExteriorSessionCarCard';
import { CaptureButton } from './rows/CaptureButton';
import { type BoardRow, getSessionLaneId, groupSessions } from './rows/exteriorRows';
import { RefreshButton } from './rows/RefreshButton';
import { type SessionCardProps, TunnelSessionListRow } from './rows/TunnelSessionListRow';
import { useGetActiveLanesAtLocation } from './rows/useGetActiveLanesAtLocation';
import { useOpenSession } from './rows/useOpenSession';
import { StillWhenHidden } from './StillWhenHidden';
import { useResetOnReturn } from './useResetOnReturn';

interface AutomatedVehicleDetectionScreenBaseProps {
  /** None where no camera sees them. */
  tunnelSessions: TunnelSession[] | null;
  rows: BoardRow[];
  layoutType?: 'list' | 'grid';
  loading: boolean | undefined;
  /** Nothing could be loaded so far. */
  hasFailed: boolean;
  refreshSessions?: () => unknown;
  allowCapture?: boolean;
}

/** The cars at the site, stage by stage. A press on one serves its customer. */
export function AutomatedVehicleDetectionScreenBase({
  tunnelSessions,
  rows,
  layoutType,
  loading,
  hasFailed,
  refreshSessions = () => {},
  allowCapture = true,
}: AutomatedVehicleDetectionScreenBaseProps) {
  const { navigate } = useAttendantWizardNavigation();
  const { refreshing, pollingMode } = useTunnelSessionsContext();
  const open = useOpenSession(EAttendantWizardScreens.Home);
  const lanes = useExteriorLanes();
  // The rows draw their cars anew with each other list, and most of what changes here is not about cars.
  const groups = useMemo(() => tunnelSessions && groupSessions(rows, tunnelSessions), [rows, tunnelSessions]);
  useResetOnReturn({ loading, refresh: refreshSessions });

  if (loading !== false || !groups) return <BoardPlaceholder hasFailed={hasFailed} retry={refreshSessions} />;

  return (
    <StillWhenHidden>
      <ZudScrollContainer paddingHorizontal={4}>
        {groups.map(({ row, sessions }, index) => (
          <Fragment key={row.name}>
            {index > 0 && <ZudDivider />}
            <TunnelSessionListRow
              headerConfig={{
                name: row.name,
                actions: index === 0 && (
                  <>
                    <RefreshButton {...{ pollingMode, refreshing, loading, refreshSessions }} />
                    {allowCapture && (
                      <CaptureButton handleCapture={() => navigate(EAttendantWizardScreens.CaptureVehicleImage)} />
                    )}
                  </>
                ),
              }}
              sessions={sessions}
              lanes={lanes}
              isLaneDisplay={row.isLaneDisplay}
              layoutType={layoutType}
              getSessionLaneId={getSessionLaneId}
              SessionCard={SessionCard}
              showCardHeaders={row.showCardHeaders}
              onOpen={open}
              renderEmptyLaneCard={lane => <ExteriorSessionEmptyLaneCard lane={lane} />}
            />
          </Fragment>
        ))}
        <ZudSpacer height={100} />
      </ZudScrollContainer>
    </StillWhenHidden>
  );
}

function SessionCard({ session, lane, showHeader }: SessionCardProps) {
  return <ExteriorSessionCarCard tunnelSession={session} laneName={lane?.display_name} showHeader={showHeader} />;
}

function useExteriorLanes() {
  const { lanes } = useGetActiveLanesAtLocation();
  return (lanes ?? []).filter(({ lane_type_id }) => lane_type_id !== ELaneTypeId.InteriorConveyor);
}
