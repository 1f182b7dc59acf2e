import { type ComponentType, lazy, Suspense, useEffect, useState } from 'react';
import type { AnimationProps } from './Animation';

export type { AnimationDocument, AnimationProps } from './Animation';

/**
 * The player is as large as half the app, and nothing waits for it: it comes when there is something to play. Most
 * loaders are gone before it would be there, so that they ask for it only after a moment.
 */
export function Animation(props: AnimationProps) {
  const [isDue, setIsDue] = useState(!props.loop || isPlayerThere);

  useEffect(() => {
    if (isDue) return;
    const timer = setTimeout(() => setIsDue(true), LOADER_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isDue]);

  return <Suspense>{isDue && <Player {...props} />}</Suspense>;
}

const LOADER_DELAY_MS = 500;

let isPlayerThere = false;

const Player = lazy<ComponentType<AnimationProps>>(async () => {
  try {
    const { BrowserAnimation } = await import('./BrowserAnimation');
    isPlayerThere = true;
    return { default: BrowserAnimation };
  } catch {
    return { default: MissingPlayer };
  }
});

/** Whoever waits for the end must not wait for an animation that can't be played. */
function MissingPlayer({ onFinish }: AnimationProps) {
  useEffect(() => onFinish?.(), [onFinish]);
  return null;
}
