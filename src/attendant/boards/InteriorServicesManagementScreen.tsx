import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useInteriorSessionsContext } from '@/attendant/sessions/lists/InteriorSessionsContext';
import {
  EUserType,
  getIsInteriorSessionUnpaid,
  getIsSessionUserSuspicious,
} from '@/attendant/sessions/sessionUserType';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { ELaneTypeId } from '@/common';
import { ZudButtonBase } from '@/ui';
import { Board } from './Board';
import { InteriorSessionCarCard } from './interior/InteriorSessionCarCard';
import { InteriorSessionEmptyLaneCard } from './interior/InteriorSessionEmptyLaneCard';
import { getInteriorRows } from './interior/interiorRows';
import { useAddInteriorVehicle } from './interior/useAddInteriorVehicle';
import type { SessionCardProps } from './rows/TunnelSessionListRow';
import { useGetActiveLanesAtLocation } from './rows/useGetActiveLanesAtLocation';
import { useOpenSession } from './rows/useOpenSession';

/** The cars that are cleaned inside, stage by stage. */
export function InteriorServicesManagementScreen() {
  const { initialLoadingState, categories, refreshInteriorSessions, refreshCompleteExteriorSessions } =
    useTunnelSessionsContext();
  const { activeInteriorSessions } = useInteriorSessionsContext();
  const lanes = (useGetActiveLanesAtLocation().lanes ?? []).filter(
    ({ lane_type_id }) => lane_type_id === ELaneTypeId.InteriorConveyor,
  );
  const addVehicle = useAddInteriorVehicle();
  const rows = activeInteriorSessions && getInteriorRows(lanes, activeInteriorSessions);

  return (
    <Board
      {...{ lanes, SessionCard }}
      stages={rows?.map(({ row, sessions, hasUnpaid }) => ({
        ...row,
        name: row.name.toUpperCase(),
        laneUserTypeStatus: hasUnpaid ? EUserType.Unpaid : undefined,
        sessions,
      }))}
      loading={initialLoadingState?.initialInteriorLoading}
      hasFailed={categories.interior.hasFailed}
      // The washed cars too: one of them may be the next to be cleaned inside.
      refreshSessions={() => Promise.all([refreshInteriorSessions(), refreshCompleteExteriorSessions()])}
      getSessionLaneId={({ sessionData }) => sessionData.interiorLaneId}
      onOpen={useOpenSession(EAttendantWizardScreens.InteriorHome)}
      renderEmptyLaneCard={lane => (
        <InteriorSessionEmptyLaneCard lane={lane} onAddVehiclePress={() => addVehicle(lane.id)} />
      )}
      actions={
        <ZudButtonBase
          buttonType="outlined"
          colorType="primary"
          size="sm"
          label="Add Vehicle"
          iconLeft="plus"
          onPress={() => addVehicle()}
        />
      }
    />
  );
}

function SessionCard({ session, showHeader }: SessionCardProps) {
  const needsLook = getIsSessionUserSuspicious(session) || getIsInteriorSessionUnpaid(session);
  return (
    <InteriorSessionCarCard session={session} showHeader={showHeader} cardState={needsLook ? 'error' : undefined} />
  );
}
