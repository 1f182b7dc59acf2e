import type { EInteriorServiceTunnelSessionStatusId, ETunnelSessionStatusId } from '@/common';
import { useErrorHandler, useTunnelSessionCorrectionApi, useTunnelSessionManagementApi } from '@/core';
import { useTunnelSessionsContext } from './TunnelSessionsContext';

/** Puts right what the cameras saw wrongly, or not at all. */
export function useSessionActions() {
  const { post: correct } = useTunnelSessionCorrectionApi();
  const { post: manage } = useTunnelSessionManagementApi();
  const handleError = useErrorHandler();
  const { selectedTunnelSession, setSelectedTunnelSessionId, refreshActiveExteriorSessions, refreshInteriorSessions } =
    useTunnelSessionsContext();

  /** Shows its failure. The board is fresh when it ends. */
  const change = async (path: string, body: Record<string, unknown>, refresh?: () => Promise<unknown>) => {
    try {
      await correct(path, body);
    } catch (error) {
      handleError(error, 'Failed to update status. Please try again.');
      return;
    }
    await refresh?.();
  };

  return {
    async correctStatus(requestedStatusId: ETunnelSessionStatusId, requestedLaneId?: string | null) {
      if (!selectedTunnelSession) throw new Error('No tunnel session found');
      const tunnelSessionId = selectedTunnelSession.sessionData.id;
      const body = { tunnelSessionId, requestedStatusId, requestedLaneId };
      await change('correct-status', body, refreshActiveExteriorSessions);
    },

    async correctInteriorStatus(
      tunnelSessionId: string,
      requestedStatusId: EInteriorServiceTunnelSessionStatusId,
      requestedLaneId?: string | null,
    ) {
      const body = { tunnelSessionId, requestedStatusId, requestedLaneId };
      await change('correct-interior-status', body, refreshInteriorSessions);
    },

    /** Lets the camera of the gate look for a car, which is then served. Its failure is the caller's to show. */
    async captureManualSessionAtLane({ id: laneId }: { id: string }) {
      const answer = await manage<{ tunnelSessionId?: string } | undefined>('create-session-at-empty-lane', { laneId });
      setSelectedTunnelSessionId(answer?.tunnelSessionId);
    },
  };
}
