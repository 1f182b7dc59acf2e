import { ETunnelSessionStatusId } from '@/common';
import { ConnectionError } from '@/core';
import type { TunnelSession } from './TunnelSession';

interface VisitNews {
  listed?: TunnelSession;
  /** As the list had it before it lost the car. */
  lastListed?: TunnelSession;
  /** What the server said since. */
  answer?: { session?: TunnelSession } | null;
  error?: unknown;
}

/** The record of a visit until the car drives off, and whether the server has to be asked what becomes of it. */
export function readVisit({ listed, lastListed, answer, error }: VisitNews) {
  if (listed) return { session: listed, isFollowed: false };

  const session = answer ? answer.session : lastListed;
  const isRefused = !answer && !!error && !(error instanceof ConnectionError);
  // Staff may have opened one that had left already.
  const isGone = !session || (hasLeft(session) && !hasLeft(lastListed));
  return isRefused || isGone ? { isFollowed: false } : { session, isFollowed: !hasLeft(session) };
}

function hasLeft(session?: TunnelSession) {
  const { Abandoned, Finished } = ETunnelSessionStatusId;
  return session?.sessionData.statusId === Finished || session?.sessionData.statusId === Abandoned;
}
