import { Fragment } from 'react';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useInteriorSessionsContext } from '@/attendant/sessions/InteriorSessionsContext';
import {
  EUserType,
  getIsInteriorSessionUnpaid,
  getIsSessionUserSuspicious,
} from '@/attendant/sessions/sessionUserType';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { ELaneTypeId } from '@/common';
import { ZudButtonBase, ZudDivider, ZudScrollContainer } from '@/ui';
import { BoardPlaceholder } from './BoardPlaceholder';
import { InteriorSessionCarCard } from './interior/InteriorSessionCarCard';
import { InteriorSessionEmptyLaneCard } from './interior/InteriorSessionEmptyLaneCard';
import { getInteriorRows } from './interior/interiorRows';
import { useAddInteriorVehicle } from './interior/useAddInteriorVehicle';
import { RefreshButton } from './rows/RefreshButton';
import { type SessionCardProps, TunnelSessionListRow } from './rows/TunnelSessionListRow';
import { useGetActiveLanesAtLocation } from './rows/useGetActiveLanesAtLocation';
import { useOpenSession } from './rows/useOpenSession';
import { StillWhenHidden } from './StillWhenHidden';
import { useResetOnReturn } from './useResetOnReturn';

/** The cars that are cleaned inside, stage by stage. */
export function InteriorServicesManagementScreen() {
  const {
    initialLoadingState,
    initialLoadFailed,
    refreshInteriorSessions,
    refreshCompleteExteriorSessions,
    refreshing,
    pollingMode,
  } = useTunnelSessionsContext();
  const { activeInteriorSessions } = useInteriorSessionsContext();
  const lanes = (useGetActiveLanesAtLocation().lanes ?? []).filter(
    ({ lane_type_id }) => lane_type_id === ELaneTypeId.InteriorConveyor,
  );
  const open = useOpenSession(EAttendantWizardScreens.InteriorHome);
  const addVehicle = useAddInteriorVehicle();
  const loading = initialLoadingState?.initialInteriorLoading;
  /** The washed cars too: one of them may be the next to be cleaned inside. */
  const refreshSessions = () => Promise.all([refreshInteriorSessions?.(), refreshCompleteExteriorSessions?.()]);
  useResetOnReturn({ loading, refresh: refreshSessions });

  if (loading !== false || !activeInteriorSessions) {
    return <BoardPlaceholder hasFailed={!!initialLoadFailed?.interior} retry={refreshSessions} />;
  }

  return (
    <StillWhenHidden>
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
              SessionCard={SessionCard}
              showCardHeaders={row.showCardHeaders}
              onOpen={open}
              renderEmptyLaneCard={lane => (
                <InteriorSessionEmptyLaneCard lane={lane} onAddVehiclePress={() => addVehicle(lane.id)} />
              )}
            />
          </Fragment>
        ))}
      </ZudScrollContainer>
    </StillWhenHidden>
  );
}

function SessionCard({ session, showHeader }: SessionCardProps) {
  const needsLook = getIsSessionUserSuspicious(session) || getIsInteriorSessionUnpaid(session);
  return (
    <InteriorSessionCarCard session={session} showHeader={showHeader} cardState={needsLook ? 'error' : undefined} />
  );
}
