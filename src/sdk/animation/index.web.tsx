import { type ComponentType, lazy, Suspense, useEffect } from 'react';
import type { AnimationProps } from './Animation';

export type { AnimationDocument, AnimationProps } from './Animation';

/** The player is as large as half the app, and nothing waits for it: it comes when there is something to play. */
export function Animation(props: AnimationProps) {
  return (
    <Suspense>
      <Player {...props} />
    </Suspense>
  );
}

const Player = lazy<ComponentType<AnimationProps>>(() =>
  import('./BrowserAnimation').then(
    ({ BrowserAnimation }) => ({ default: BrowserAnimation }),
    () => ({ default: MissingPlayer }),
  ),
);

/** Whoever waits for the end must not wait for an animation that can't be played. */
function MissingPlayer({ onFinish }: AnimationProps) {
  useEffect(() => onFinish?.(), [onFinish]);
  return null;
}
