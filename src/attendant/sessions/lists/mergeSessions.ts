import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import type { ETunnelSessionStatusId } from '@/common';

/** What an answer is complete for: whoever is missing in it has left. */
interface Completeness {
  statusIds: readonly ETunnelSessionStatusId[];
  /** The list as it was when the server was asked. The answer knows nothing of what came or changed since. */
  listedBefore: readonly TunnelSession[];
}

/**
 * Works an answer of the server into the list, in whose order the cars have come. Of two copies the later one counts.
 * An answer without news gives the list itself, so that nothing is drawn for it.
 */
export function mergeSessions(
  listed: TunnelSession[],
  answer: readonly TunnelSession[],
  complete?: Completeness,
): TunnelSession[] {
  const answered = new Map(answer.map(session => [session.sessionData.id, session]));
  const hasLeft = (session: TunnelSession) =>
    complete?.statusIds.includes(session.sessionData.statusId) &&
    complete.listedBefore.includes(session) &&
    !answered.has(session.sessionData.id);

  const stayed = listed
    .filter(session => !hasLeft(session))
    .map(session => {
      const copy = answered.get(session.sessionData.id);
      return copy && isLater(copy, session) ? copy : session;
    });
  const known = new Set(stayed.map(({ sessionData }) => sessionData.id));
  const merged = [...stayed, ...[...answered.values()].filter(({ sessionData }) => !known.has(sessionData.id))];
  const hasNews = merged.length !== listed.length || merged.some((session, index) => session !== listed[index]);
  return hasNews ? merged : listed;
}

export function isLater(one: TunnelSession, other: TunnelSession) {
  return Date.parse(one.lastUpdated) > Date.parse(other.lastUpdated);
}
