import { Blocker } from '@/common';
import { wait } from '@/core';
import { getRetryDelay } from './getRetryDelay';

/** One at a time and in order, so that the server hears of a leave before it hears of the next join. */
const posts = new Blocker();

interface Membership {
  subscribe: () => Promise<unknown>;
  unsubscribe: () => Promise<unknown>;
  onJoined: () => void;
}

/** Joins a group, and tries again for as long as the server refuses. Answers how to leave. */
export function joinGroup({ subscribe, unsubscribe, onJoined }: Membership) {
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
  join(1);

  return () => {
    isOver = true;
    posts.block(async () => hasAsked && unsubscribe());
  };
}
