import type { AnimationObject } from 'lottie-react-native';

/** A Lottie document, as designers export it. */
export type AnimationDocument = AnimationObject;

export interface AnimationProps {
  source: AnimationDocument;
  loop: boolean;
  resizeMode: 'contain' | 'cover' | 'center';
  /** Called at the end of an animation that doesn't loop. */
  onFinish?: () => void;
  testID?: string;
}
