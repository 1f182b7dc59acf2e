import type { LaneRecord } from '@/attendant/boards/rows/useGetActiveLanesAtLocation';
import { isSameLane } from '@/attendant/sessions/isSameLane';
import { getIsInteriorSessionUnpaid } from '@/attendant/sessions/sessionUserType';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { EInteriorServiceTunnelSessionStatusId, EInteriorServiceTunnelSessionStatusLabel } from '@/common';

const { AtLoadingBelt, Completed, InProgress, Pending, Removed } = EInteriorServiceTunnelSessionStatusId;
const Label = EInteriorServiceTunnelSessionStatusLabel;

interface InteriorRow {
  name: string;
  includedStatus: EInteriorServiceTunnelSessionStatusId;
  showCardHeaders?: boolean;
  /** Shows a place for each lane. */
  isLaneDisplay?: boolean;
  /** The one lane that the row is about. */
  laneId?: string;
}

/** The stages of an interior service with their cars, the latest change first. The work on them has a row a lane. */
export function getInteriorRows(lanes: readonly LaneRecord[], sessions: readonly TunnelSession[]) {
  const rows: InteriorRow[] = [
    { name: Label.Pending, includedStatus: Pending },
    { name: Label.AtLoadingBelt, includedStatus: AtLoadingBelt, showCardHeaders: true, isLaneDisplay: true },
    ...lanes.map(({ id, display_name }) => ({
      name: `${Label.InProgress} - ${display_name}`,
      includedStatus: InProgress,
      laneId: id,
    })),
    { name: Label.Completed, includedStatus: Completed },
    { name: Label.Removed, includedStatus: Removed },
  ];

  return rows.map(row => {
    const group = sessions
      .filter(({ sessionData }) => sessionData.interiorServiceStatusId === row.includedStatus)
      .sort((one, other) => getChangedAt(other) - getChangedAt(one));
    return {
      row,
      sessions: row.laneId
        ? group.filter(({ sessionData }) => isSameLane(sessionData.interiorLaneId, row.laneId))
        : group,
      hasUnpaid: group.some(getIsInteriorSessionUnpaid),
    };
  });
}

const getChangedAt = ({ sessionData }: TunnelSession) =>
  Date.parse(sessionData.interiorServiceStatusModified ?? '') || 0;
