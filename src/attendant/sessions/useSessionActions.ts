import { useServed } from '@/attendant/acting-for/ServedContext';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import type { EInteriorServiceTunnelSessionStatusId, ETunnelSessionStatusId } from '@/common';
import {
  useErrorHandler,
  useInteriorTunnelSessionManagementApi,
  useTunnelSessionCorrectionApi,
  useTunnelSessionManagementApi,
} from '@/core';
import { useTunnelSessionsContext } from './TunnelSessionsContext';

/** What staff do with a car's visit, beside selling. */
export function useSessionActions() {
  const { post: correct } = useTunnelSessionCorrectionApi();
  const { post: manage } = useTunnelSessionManagementApi();
  const { post: manageInterior } = useInteriorTunnelSessionManagementApi();
  const handleError = useErrorHandler();
  const navigation = useAttendantWizardNavigation();
  const { getServed } = useServed();
  const {
    selectedTunnelSession,
    setSelectedTunnelSessionId,
    refreshLoadedSessions,
    refreshActiveExteriorSessions,
    refreshInteriorSessions,
  } = useTunnelSessionsContext();

  const getSelectedId = () => {
    if (!selectedTunnelSession) throw new Error('No tunnel session found');
    return selectedTunnelSession.sessionData.id;
  };
  /** Another car may have been chosen meanwhile, which then stays. */
  const isStillSelected = (sessionId: string) => getServed().sessionId === sessionId;

  /** Answers whether it was done. A failure is shown. */
  const attempt = (request: Promise<unknown>, failureMessage: string) =>
    request.then(
      () => true,
      error => {
        handleError(error, failureMessage);
        return false;
      },
    );

  /** The visit is over for the staff, who go on with the next car. */
  const leave = (sessionId: string, board: LaneBoard) => {
    if (!isStillSelected(sessionId)) return;
    setSelectedTunnelSessionId(undefined);
    navigation.navigate(board);
  };

  return {
    async correctStatus(requestedStatusId: ETunnelSessionStatusId, requestedLaneId?: string | null) {
      const body = { tunnelSessionId: getSelectedId(), requestedStatusId, requestedLaneId };
      const isDone = await attempt(correct('correct-status', body), STATUS_FAILED);
      if (isDone) await refreshActiveExteriorSessions?.();
      return isDone;
    },

    async correctInteriorStatus(
      tunnelSessionId: string,
      requestedStatusId: EInteriorServiceTunnelSessionStatusId,
      requestedLaneId?: string | null,
    ) {
      const body = { tunnelSessionId, requestedStatusId, requestedLaneId };
      const isDone = await attempt(correct('correct-interior-status', body), STATUS_FAILED);
      if (isDone) await refreshInteriorSessions?.();
      return isDone;
    },

    async rewash(reasonPickListValueId: number) {
      const body = { tunnelSessionId: getSelectedId(), reasonPickListValueId };
      const isDone = await attempt(manage('rewash', body), 'Failed to rewash. Please try again.');
      if (isDone) await refreshLoadedSessions?.();
      return isDone;
    },

    async bailout(bailoutReasonPickListValueId: number) {
      const tunnelSessionId = getSelectedId();
      const body = { tunnelSessionId, bailoutReasonPickListValueId };
      if (!(await attempt(manage('bailout', body), 'Failed to bailout. Please try again.'))) return;
      refreshActiveExteriorSessions?.();
      leave(tunnelSessionId, EAttendantWizardScreens.AutomatedVehicleDetection);
    },

    async removeInteriorSession(removeReasonPickListValueId: number) {
      const tunnelSessionId = getSelectedId();
      const request = manageInterior('remove-session', { tunnelSessionId, removeReasonPickListValueId });
      if (!(await attempt(request, 'Failed to remove interior session. Please try again.'))) return;
      refreshInteriorSessions?.();
      leave(tunnelSessionId, EAttendantWizardScreens.InteriorServices);
    },

    /** The same car stands there anew, without a wash. */
    async cloneSession() {
      const sessionId = getSelectedId();
      const answer = await manage<NewSession>('clone-session', { sessionId }).catch(error =>
        handleError(error, 'Failed to create new session. Please try again.'),
      );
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
