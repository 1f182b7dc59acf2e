import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { ESecondaryLaneTunnelSessionStatusId, ETunnelSessionStatusId } from '@/common';

const { AtGate, BailedOut, EnteringQueue, InQueue, OnSite, PreGate, PriorityInQueue, ReadyForQueue, WashComplete } =
  ETunnelSessionStatusId;
const { AccessDenied, PendingAccess } = ESecondaryLaneTunnelSessionStatusId;

/** One stage of the way through the site. */
export interface BoardRow {
  name: string;
  includedStatuses: readonly ETunnelSessionStatusId[];
  /** Cars that wait at the gate to their secondary lane stand here too. */
  includedSecondaryLaneStatuses?: readonly ESecondaryLaneTunnelSessionStatusId[];
  showCardHeaders?: boolean;
  /** Shows a place for each lane. */
  isLaneDisplay?: boolean;
  /** By the last change of their status; otherwise as they came. */
  order?: 'newestFirst' | 'oldestFirst';
}

const WAITING_FOR_ACCESS = [PendingAccess, AccessDenied];

export const getActiveRows = (showsOnSite: boolean): BoardRow[] => [
  { name: 'PRE-GATE', includedStatuses: showsOnSite ? [OnSite, PreGate] : [PreGate], order: 'oldestFirst' },
  {
    name: 'AT GATE',
    includedStatuses: [AtGate, ReadyForQueue],
    includedSecondaryLaneStatuses: WAITING_FOR_ACCESS,
    showCardHeaders: true,
    isLaneDisplay: true,
    order: 'newestFirst',
  },
  { name: 'IN QUEUE', includedStatuses: [EnteringQueue, InQueue, PriorityInQueue], order: 'oldestFirst' },
  { name: 'BAILED OUT', includedStatuses: [BailedOut] },
];

export const COMPLETED_ROWS: BoardRow[] = [
  { name: 'WASH COMPLETE', includedStatuses: [WashComplete], order: 'newestFirst' },
];

/** The cars of each row. Each stands in the first one that fits, and nowhere when none does. */
export function groupSessions(rows: readonly BoardRow[], sessions: readonly TunnelSession[]) {
  const groups = new Map<BoardRow, TunnelSession[]>(rows.map(row => [row, []]));
  for (const session of sessions) {
    const row = rows.find(candidate => isIn(candidate, session));
    if (row) groups.get(row)?.push(session);
  }
  return rows.map(row => ({ row, sessions: sort(groups.get(row) ?? [], row.order) }));
}

function isIn({ includedStatuses, includedSecondaryLaneStatuses }: BoardRow, { sessionData }: TunnelSession) {
  const { statusId, secondaryLaneStatusId } = sessionData;
  return (
    includedStatuses.includes(statusId) ||
    (!!secondaryLaneStatusId && !!includedSecondaryLaneStatuses?.includes(secondaryLaneStatusId))
  );
}

function sort(sessions: TunnelSession[], order: BoardRow['order']) {
  if (!order) return sessions;
  const sign = order === 'newestFirst' ? -1 : 1;
  const changedAt = ({ sessionData }: TunnelSession) => Date.parse(sessionData.statusModified ?? '') || 0;
  return sessions.sort((one, other) => sign * (changedAt(one) - changedAt(other)));
}

/** Where the car stands: at its secondary lane while it waits to be let in there. */
export function getSessionLaneId({ sessionData }: TunnelSession) {
  const { laneId, secondaryLaneId, secondaryLaneStatusId } = sessionData;
  return secondaryLaneStatusId && WAITING_FOR_ACCESS.includes(secondaryLaneStatusId) ? secondaryLaneId : laneId;
}
