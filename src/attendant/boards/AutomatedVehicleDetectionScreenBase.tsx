import { useMemo } from 'react';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { ELaneTypeId } from '@/common';
import { ZudSpacer } from '@/ui';
import { Board } from './Board';
import { ExteriorSessionEmptyLaneCard } from './capture/ExteriorSessionEmptyLaneCard';
import { ExteriorSessionCarCard } from './cards/ExteriorSessionCarCard';
import { CaptureButton } from './rows/CaptureButton';
import { type BoardRow, getSessionLaneId, groupSessions } from './rows/exteriorRows';
import type { SessionCardProps } from './rows/TunnelSessionListRow';
import { useGetActiveLanesAtLocation } from './rows/useGetActiveLanesAtLocation';
import { useOpenSession } from './rows/useOpenSession';

interface AutomatedVehicleDetectionScreenBaseProps {
  /** None where no camera sees the cars. */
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
  // The rows draw their cars anew with each other list, and most of what changes here is not about cars.
  const groups = useMemo(() => tunnelSessions && groupSessions(rows, tunnelSessions), [rows, tunnelSessions]);

  return (
    <Board
      {...{ loading, hasFailed, refreshSessions, layoutType, getSessionLaneId, SessionCard }}
      stages={groups?.map(({ row, sessions }) => ({ ...row, sessions }))}
      lanes={useExteriorLanes()}
      onOpen={useOpenSession(EAttendantWizardScreens.Home)}
      renderEmptyLaneCard={lane => <ExteriorSessionEmptyLaneCard lane={lane} />}
      actions={
        allowCapture && <CaptureButton handleCapture={() => navigate(EAttendantWizardScreens.CaptureVehicleImage)} />
      }
    >
      <ZudSpacer height={100} />
    </Board>
  );
}

function SessionCard({ session, lane, showHeader }: SessionCardProps) {
  return <ExteriorSessionCarCard tunnelSession={session} laneName={lane?.display_name} showHeader={showHeader} />;
}

function useExteriorLanes() {
  const { lanes } = useGetActiveLanesAtLocation();
  return (lanes ?? []).filter(({ lane_type_id }) => lane_type_id !== ELaneTypeId.InteriorConveyor);
}
