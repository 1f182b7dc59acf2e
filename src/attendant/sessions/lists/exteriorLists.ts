import { isRecent } from '@/attendant/sessions/isRecent';
import type { SessionData, TunnelSession } from '@/attendant/sessions/TunnelSession';
import {
  ACTIVE_EXTERIOR_STATUS_IDS,
  COMPLETED_EXTERIOR_STATUS_IDS,
  EInteriorServiceTunnelSessionStatusId,
  ETunnelSessionStatusId,
} from '@/common';

const { InQueue, WashComplete } = ETunnelSessionStatusId;

interface Selection {
  selected?: TunnelSession;
  /** After which a car that doesn't move is left out, unless it's the selected one. */
  idleMinutes?: number | null;
}

/** The cars that the boards show, in the order in which they came. */
export function listExteriorSessions(sessions: readonly TunnelSession[], { selected, idleMinutes }: Selection) {
  const list = (statusIds: readonly ETunnelSessionStatusId[], test: (data: SessionData) => boolean = () => true) =>
    sessions.filter(
      ({ sessionData }) =>
        statusIds.includes(sessionData.statusId) &&
        test(sessionData) &&
        (sessionData.id === selected?.sessionData.id || isRecent(sessionData.statusModified, idleMinutes)),
    );

  return {
    activeExteriorSessions: list(ACTIVE_EXTERIOR_STATUS_IDS),
    completedExteriorSessions: list(COMPLETED_EXTERIOR_STATUS_IDS),
    washCompleteExteriorSessionEligibleForInteriorActions: list([WashComplete, InQueue], canGoInside).slice(0, 25),
  };
}

/** Whoever has bought an interior service may wait for it already in the queue; others are asked after the wash. */
function canGoInside({ statusId, interiorActivityId, interiorServiceStatusId }: SessionData) {
  return interiorActivityId
    ? interiorServiceStatusId === EInteriorServiceTunnelSessionStatusId.None
    : statusId === WashComplete;
}
