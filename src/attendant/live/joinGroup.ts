import { Blocker } from '@/common';
import { wait } from '@/core';
import { getRetryDelay } from './getRetryDelay';

/** One at a time and in order, so that the server hears of a leave before it hears of the next join. */
const posts = new Blocker();

/** What the app is in, or is about to join. */
const wanted = new Set<string>();

interface Membership {
  /** The same for the same group, site and connection. */
  key: string;
  subscribe: () => Promise<unknown>;
  unsubscribe: () => Promise<unknown>;
  onJoined: () => void;
  /** Waits until a leave that has failed may go out again. Answers whether the server still knows the connection. */
  canLeaveLater: () => Promise<boolean>;
}

/** Joins a group, and tries again for as long as the server refuses. Answers how to leave, which is tried again too. */
export function joinGroup({ key, subscribe, unsubscribe, onJoined, canLeaveLater }: Membership) {
  let isOver = false;
  let hasAsked = false;

  const join = (attempts: number) =>
    posts.block(async () => {
      if (isOver) return;
      hasAsked = true;
      try {
        await subscribe();
        if (!isOver) onJoined();
      } catch {
        // The request has reported it.
        joinLater(attempts);
      }
    });
  const joinLater = async (attempts: number) => {
    await wait(getRetryDelay(attempts));
    if (!isOver) join(attempts + 1);
  };

  const leave = (attempts: number) =>
    posts.block(async () => {
      // Whoever has come back since stays in the group.
      if (!hasAsked || wanted.has(key)) return;
      try {
        await unsubscribe();
      } catch {
        // The request has reported it.
        leaveLater(attempts);
      }
    });
  const leaveLater = async (attempts: number) => {
    await wait(getRetryDelay(attempts));
    if (await canLeaveLater()) leave(attempts + 1);
  };

  wanted.add(key);
  join(1);

  return () => {
    isOver = true;
    wanted.delete(key);
    leave(1);
  };
}
