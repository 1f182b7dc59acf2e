import { useServed } from '@/attendant/acting-for/ServedContext';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import {
  ACTIVE_EXTERIOR_STATUS_IDS,
  COMPLETED_EXTERIOR_STATUS_IDS,
  EInteriorServiceTunnelSessionStatusId,
  ESessionType,
  ETunnelSessionStatusId,
} from '@/common';
import {
  sendOnce,
  useErrorHandler,
  useInteriorTunnelSessionManagementApi,
  useTunnelSessionCorrectionApi,
  useTunnelSessionManagementApi,
} from '@/core';
import { isSameLane } from './isSameLane';
import type { SessionData, SessionVehicle, TunnelSession } from './TunnelSession';
import { useTunnelSessionsContext } from './TunnelSessionsContext';
import { useFetchTunnelSession, useFetchTunnelSessions } from './useFetchTunnelSessions';

/** What staff do with a car's visit, beside selling. */
export function useSessionActions() {
  const { post: correct } = useTunnelSessionCorrectionApi();
  const { post: manage } = useTunnelSessionManagementApi();
  const { post: manageInterior } = useInteriorTunnelSessionManagementApi();
  const fetchSession = useFetchTunnelSession();
  const { getTunnelSessions } = useFetchTunnelSessions();
  const handleError = useErrorHandler();
  const navigation = useAttendantWizardNavigation();
  const { getServed } = useServed();
  const {
    tunnelSessions,
    selectedTunnelSession,
    setSelectedTunnelSessionId,
    refreshLoadedSessions,
    refreshActiveExteriorSessions,
    refreshInteriorSessions,
  } = useTunnelSessionsContext();

  const getSelected = () => {
    if (!selectedTunnelSession) throw new Error('No tunnel session found');
    return selectedTunnelSession;
  };
  const getSelectedId = () => getSelected().sessionData.id;
  /** Another car may have been chosen meanwhile, which then stays. */
  const isStillSelected = (sessionId: string) => getServed().sessionId === sessionId;

  /** Answers whether it was done, as the visit then shows. A failure is shown. */
  const attempt = (
    post: typeof manage,
    operation: string,
    body: { tunnelSessionId: string } & Record<string, unknown>,
    isDone: (present: SessionData) => boolean,
    failureMessage: string,
  ) =>
    sendOnce(`${operation} ${body.tunnelSessionId}`, {
      send: () => post(operation, body),
      async find() {
        const present = await fetchSession(body.tunnelSessionId);
        return !!present && isDone(present.sessionData);
      },
    }).then(
      () => true,
      error => {
        handleError(error, failureMessage);
        return false;
      },
    );

  /** The new session that the server has made of a car's visit, where its answer was lost. */
  const findNewSession = async ({ sessionData, vehicleData }: TunnelSession) => {
    const statuses = [...ACTIVE_EXTERIOR_STATUS_IDS, ...COMPLETED_EXTERIOR_STATUS_IDS];
    const present = await getTunnelSessions({ sessionType: ESessionType.Exterior, statuses });
    const known = [sessionData, ...(tunnelSessions ?? []).map(session => session.sessionData)].map(({ id }) => id);
    const isSameCar = (other: SessionVehicle) =>
      vehicleData.vehicleId
        ? other.vehicleId === vehicleData.vehicleId
        : other.licensePlateNumber === vehicleData.licensePlateNumber;
    // The car may have been here before today.
    const isFresh = ({ id, activityId, statusId }: SessionData) =>
      !known.includes(id) && !activityId && statusId !== ETunnelSessionStatusId.Finished;
    const found = present.find(session => isFresh(session.sessionData) && isSameCar(session.vehicleData));
    return found && { tunnelSessionId: found.sessionData.id };
  };

  /** The visit is over for the staff, who go on with the next car. */
  const leave = (sessionId: string, board: LaneBoard) => {
    if (!isStillSelected(sessionId)) return;
    setSelectedTunnelSessionId(undefined);
    navigation.navigate(board);
  };

  return {
    async correctStatus(requestedStatusId: ETunnelSessionStatusId, requestedLaneId?: string | null) {
      const tunnelSessionId = getSelectedId();
      const isDone = await attempt(
        correct,
        'correct-status',
        { tunnelSessionId, requestedStatusId, requestedLaneId },
        ({ statusId, laneId }) => statusId === requestedStatusId && isSameLane(laneId, requestedLaneId ?? laneId),
        STATUS_FAILED,
      );
      if (isDone) await refreshActiveExteriorSessions();
      return isDone;
    },

    async correctInteriorStatus(
      tunnelSessionId: string,
      requestedStatusId: EInteriorServiceTunnelSessionStatusId,
      requestedLaneId?: string | null,
    ) {
      const isDone = await attempt(
        correct,
        'correct-interior-status',
        { tunnelSessionId, requestedStatusId, requestedLaneId },
        ({ interiorServiceStatusId, interiorLaneId }) =>
          interiorServiceStatusId === requestedStatusId &&
          isSameLane(interiorLaneId, requestedLaneId ?? interiorLaneId),
        STATUS_FAILED,
      );
      if (isDone) await refreshInteriorSessions();
      return isDone;
    },

    async rewash(reasonPickListValueId: number) {
      const { id: tunnelSessionId, statusModified: before } = getSelected().sessionData;
      const isDone = await attempt(
        manage,
        'rewash',
        { tunnelSessionId, reasonPickListValueId },
        // The car stands in line again. One that drives off has changed, too.
        ({ statusId, statusModified }) => statusModified !== before && ACTIVE_EXTERIOR_STATUS_IDS.includes(statusId),
        'Failed to rewash. Please try again.',
      );
      if (isDone) await refreshLoadedSessions();
      return isDone;
    },

    async bailout(bailoutReasonPickListValueId: number) {
      const tunnelSessionId = getSelectedId();
      const isDone = await attempt(
        manage,
        'bailout',
        { tunnelSessionId, bailoutReasonPickListValueId },
        ({ statusId }) => statusId === ETunnelSessionStatusId.BailedOut,
        'Failed to bailout. Please try again.',
      );
      if (!isDone) return;
      refreshActiveExteriorSessions();
      leave(tunnelSessionId, EAttendantWizardScreens.AutomatedVehicleDetection);
    },

    async removeInteriorSession(removeReasonPickListValueId: number) {
      const tunnelSessionId = getSelectedId();
      const isDone = await attempt(
        manageInterior,
        'remove-session',
        { tunnelSessionId, removeReasonPickListValueId },
        ({ interiorServiceStatusId }) => interiorServiceStatusId === EInteriorServiceTunnelSessionStatusId.Removed,
        'Failed to remove interior session. Please try again.',
      );
      if (!isDone) return;
      refreshInteriorSessions();
      leave(tunnelSessionId, EAttendantWizardScreens.InteriorServices);
    },

    /** The same car stands there anew, without a wash. */
    async cloneSession() {
      const before = getSelected();
      const sessionId = before.sessionData.id;
      const answer = await sendOnce<NewSession>(`clone ${sessionId}`, {
        send: () => manage('clone-session', { sessionId }),
        find: () => findNewSession(before),
      }).catch(error => handleError(error, 'Failed to create new session. Please try again.'));
      if (answer?.tunnelSessionId && isStillSelected(sessionId)) setSelectedTunnelSessionId(answer.tunnelSessionId);
    },

    // Whoever looks for a car at an empty lane shows the failure itself.

    /** Lets the camera of the gate look for a car, which is then served. */
    async captureManualSessionAtLane({ id: laneId }: { id: string }) {
      const answer = await manage<NewSession>('create-session-at-empty-lane', { laneId });
      setSelectedTunnelSessionId(answer?.tunnelSessionId);
    },

    /** Serves the car that comes to the belt next. */
    async captureManualSessionAtInteriorLane({ id: laneId }: { id: string }, locationId: string) {
      const answer = await manageInterior<NewSession>('get-interior-session-at-empty-lane', { laneId, locationId });
      if (!answer?.tunnelSessionId) throw new Error('Error finding session at empty lane.');
      setSelectedTunnelSessionId(answer.tunnelSessionId);
    },
  };
}

type NewSession = { tunnelSessionId?: string } | undefined;
type LaneBoard = EAttendantWizardScreens.AutomatedVehicleDetection | EAttendantWizardScreens.InteriorServices;

const STATUS_FAILED = 'Failed to update status. Please try again.';
