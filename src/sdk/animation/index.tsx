import LottieView from 'lottie-react-native';
import type { AnimationProps } from './Animation';

export type { AnimationDocument, AnimationProps } from './Animation';

/** Plays a document as soon as it is there, as large as its surroundings allow. */
export function Animation({ onFinish, ...props }: AnimationProps) {
  return (
    <LottieView
      {...props}
      autoPlay
      style={{ width: '100%', height: '100%' }}
      // A cancelled animation has gone or been replaced: that is no end.
      onAnimationFinish={cancelled => !cancelled && onFinish?.()}
      // Whoever waits for the end must not wait for an animation that can't be played.
      onAnimationFailure={() => onFinish?.()}
    />
  );
}
