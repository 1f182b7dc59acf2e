import { type DotLottieWorker, DotLottieWorkerReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import player from '@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm';
import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';
import type { AnimationProps } from './Animation';

// The player would otherwise load its program from a public server. It does so from a thread without an address of its own.
setWasmUrl(new URL(Asset.fromModule(player).uri, window.location.href).href);

/** Plays in a thread of its own: drawing would hold up the very screens that the loader stands in for. */
export function BrowserAnimation({ source, loop, resizeMode, onFinish, testID }: AnimationProps) {
  const [player, setPlayer] = useState<DotLottieWorker | null>(null);

  useEffect(() => {
    if (!player || !onFinish) return;
    // Whoever waits for the end must not wait for an animation that can't be played.
    const events = ['complete', 'loadError'] as const;
    for (const event of events) player.addEventListener(event, onFinish);
    return () => {
      for (const event of events) player.removeEventListener(event, onFinish);
    };
  }, [player, onFinish]);

  return (
    <DotLottieWorkerReact
      data={JSON.stringify(source)}
      autoplay
      loop={loop}
      layout={{ fit: FIT[resizeMode] }}
      renderConfig={{ autoResize: true }}
      dotLottieRefCallback={setPlayer}
      data-testid={testID}
      style={{ width: '100%', height: '100%' }}
    />
  );
}

const FIT = { contain: 'contain', cover: 'cover', center: 'none' } as const;
