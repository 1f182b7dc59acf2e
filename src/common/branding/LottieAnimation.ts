import type { ELottieAnimations } from './ELottieAnimations';

/** An animation of the tenant. */
export interface LottieAnimation {
  id: number;
  key: ELottieAnimations;
  /** The address of the animation's data. */
  source: string;
}

/** Another animation that a theme puts in the place of one. */
export interface LottieAnimationOverride {
  lottie_animation_id: LottieAnimation['id'];
  source?: string | null;
}
