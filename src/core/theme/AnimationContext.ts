import type { ELottieAnimations, LottieAnimation } from '@/common';
import { initializeContext } from '@/core/state/initializeContext';
import type { AnimationDocument } from '@/sdk/animation';

export interface DownloadedAnimation extends LottieAnimation {
  /** Missing when the download failed. */
  sourceJson?: AnimationDocument;
}

interface AnimationContextValue {
  /** Plays an animation once over the whole screen. Gives false when the tenant has none of that key. */
  playAnimation: (key: ELottieAnimations) => boolean;
  stopAnimation: () => void;
  animationsKeyed: Partial<Record<ELottieAnimations, DownloadedAnimation>>;
  /** What plays over the whole screen now. */
  animationSource?: AnimationDocument;
  loading: boolean;
}

export const [AnimationContext, useAnimationContext, AnimationContextProvider] =
  initializeContext<AnimationContextValue>({
    debugName: 'Animations',
    createInitial: ({ throwNotAvailable }) => ({
      playAnimation: throwNotAvailable,
      stopAnimation: throwNotAvailable,
      animationsKeyed: {},
      loading: false,
    }),
  });
