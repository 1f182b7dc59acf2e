import { type DotLottie, DotLottieReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import player from '@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm';
import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';
import type { AnimationProps } from './Animation';

export type { AnimationDocument, AnimationProps } from './Animation';

// The player would otherwise load its program from a public server.
setWasmUrl(Asset.fromModule(player).uri);

export function Animation({ source, loop, resizeMode, onFinish, testID }: AnimationProps) {
  const [player, setPlayer] = useState<DotLottie | null>(null);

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
    <DotLottieReact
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
