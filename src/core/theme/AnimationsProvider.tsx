import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ELottieAnimations } from '@/common';
import { LottiePlayer } from '@/core/loading/LottiePlayer';
import { useLatestRequest } from '@/core/state/useLatestRequest';
import type { AnimationDocument } from '@/sdk/animation';
import { AnimationContextProvider } from './AnimationContext';
import { downloadAnimations } from './downloadAnimations';
import { useZudThemeContext } from './ZudThemeContext';

/** Downloads the tenant's animations, and plays one over the whole screen when asked to. */
export function AnimationsProvider({ children }: PropsWithChildren) {
  const { animationsKeyed, loading } = useDownloadedAnimations();
  const [playing, setPlaying] = useState<{ source?: AnimationDocument; round: number }>();

  const playAnimation = (key: ELottieAnimations) => {
    const animation = animationsKeyed[key];
    if (!animation) return false;
    setPlaying(previous => ({ source: animation.sourceJson, round: (previous?.round ?? 0) + 1 }));
    return true;
  };
  const stopAnimation = () => setPlaying(undefined);

  return (
    <AnimationContextProvider
      value={{ playAnimation, stopAnimation, animationsKeyed, animationSource: playing?.source, loading }}
    >
      {children}
      {playing?.source && (
        <LottiePlayer
          // A new round starts from the beginning, also when it interrupts another.
          key={playing.round}
          source={playing.source}
          loop={false}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
          onAnimationFinish={stopAnimation}
        />
      )}
    </AnimationContextProvider>
  );
}

function useDownloadedAnimations() {
  const { animations } = useZudThemeContext();
  const [downloaded, setDownloaded] = useState<{
    of?: typeof animations;
    animationsKeyed: Awaited<ReturnType<typeof downloadAnimations>>;
  }>({ animationsKeyed: {} });
  const requests = useLatestRequest();

  useEffect(() => {
    if (!animations) return;
    const isLatest = requests.begin();
    downloadAnimations(animations).then(
      animationsKeyed => isLatest() && setDownloaded({ of: animations, animationsKeyed }),
    );
  }, [animations, requests]);

  return { animationsKeyed: downloaded.animationsKeyed, loading: !animations || downloaded.of !== animations };
}
