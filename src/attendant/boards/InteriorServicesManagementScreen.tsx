import { Fragment } from 'react';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useInteriorSessionsContext } from '@/attendant/sessions/InteriorSessionsContext';
import {
  EUserType,
  getIsInteriorSessionUnpaid,
  getIsSessionUserSuspicious,
} from '@/attendant/sessions/sessionUserType';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { ELaneTypeId } from '@/common';
import { ZudButtonBase, ZudDivider, ZudScrollContainer, ZudTouchableOverlay } from '@/ui';
import { BoardPlaceholder } from './BoardPlaceholder';
import { InteriorSessionCarCard } from './interior/InteriorSessionCarCard';
import { InteriorSessionEmptyLaneCard } from './interior/InteriorSessionEmptyLaneCard';
import { getInteriorRows } from './interior/interiorRows';
import { useAddInteriorVehicle } from './interior/useAddInteriorVehicle';
import { RefreshButton } from './rows/RefreshButton';
import { TunnelSessionListRow } from './rows/TunnelSessionListRow';
import { useGetActiveLanesAtLocation } from './rows/useGetActiveLanesAtLocation';
import { useResetOnReturn } from './useResetOnReturn';

/** The cars that are cleaned inside, stage by stage. */
export function InteriorServicesManagementScreen() {
  const { navigate } = useAttendantWizardNavigation();
  const {
    initialLoadingState,
    initialLoadFailed,
    setSelectedTunnelSessionId,
    refreshInteriorSessions,
    refreshCompleteExteriorSessions,
    refreshing,
    pollingMode,
  } = useTunnelSessionsContext();
  const { activeInteriorSessions } = useInteriorSessionsContext();
  const lanes = (useGetActiveLanesAtLocation().lanes ?? []).filter(
    ({ lane_type_id }) => lane_type_id === ELaneTypeId.InteriorConveyor,
  );
  const addVehicle = useAddInteriorVehicle();
  const loading = initialLoadingState?.initialInteriorLoading ?? true;
  /** The washed cars too: one of them may be the next to be cleaned inside. */
  const refreshSessions = () => Promise.all([refreshInteriorSessions?.(), refreshCompleteExteriorSessions?.()]);
  useResetOnReturn({ loading, refresh: refreshSessions });

  if (loading || !activeInteriorSessions) {
    return <BoardPlaceholder hasFailed={!!initialLoadFailed?.interior} retry={refreshSessions} />;
  }

  const open = (session: TunnelSession) => {
    setSelectedTunnelSessionId(session.sessionData.id);
    navigate(EAttendantWizardScreens.InteriorHome, { washCompleteData: undefined, showSessionStatusPicker: false });
  };

  return (
    <ZudScrollContainer paddingHorizontal={4}>
      {getInteriorRows(lanes, activeInteriorSessions).map(({ row, sessions, hasUnpaid }, index) => (
        <Fragment key={row.name}>
          {index > 0 && <ZudDivider />}
          <TunnelSessionListRow
            headerConfig={{
              name: row.name.toUpperCase(),
              laneUserTypeStatus: hasUnpaid ? EUserType.Unpaid : undefined,
              actions: index === 0 && (
                <>
                  <RefreshButton {...{ pollingMode, refreshing, loading, refreshSessions }} />
                  <ZudButtonBase
                    buttonType="outlined"
                    colorType="primary"
                    size="sm"
                    label="Add Vehicle"
                    iconLeft="plus"
                    onPress={() => addVehicle()}
                  />
                </>
              ),
            }}
            sessions={sessions}
            lanes={lanes}
            isLaneDisplay={row.isLaneDisplay}
            getSessionLaneId={({ sessionData }) => sessionData.interiorLaneId}
            renderSessionCard={session => (
              <ZudTouchableOverlay borderRadius="md" padding={1} onPress={() => open(session)}>
                <InteriorSessionCarCard
                  session={session}
                  showHeader={row.showCardHeaders}
                  cardState={
                    getIsSessionUserSuspicious(session) || getIsInteriorSessionUnpaid(session) ? 'error' : undefined
                  }
                />
              </ZudTouchableOverlay>
            )}
            renderEmptyLaneCard={lane => (
              <InteriorSessionEmptyLaneCard lane={lane} onAddVehiclePress={() => addVehicle(lane.id)} />
            )}
          />
        </Fragment>
      ))}
    </ZudScrollContainer>
  );
}
