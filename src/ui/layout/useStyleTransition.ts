import { useReducedMotion } from 'react-native-reanimated';

/**
 * Style for an `Animated.View` whose changes of the named properties run in time, off the JavaScript thread. On devices
 * that ask for less motion they happen at once.
 */
export function useStyleTransition(
  transitionProperty: ('opacity' | 'left' | 'width' | 'boxShadow' | 'transform')[],
  durationMs: number,
) {
  const transitionDuration = useReducedMotion() ? 0 : durationMs;
  return { transitionProperty, transitionDuration, transitionTimingFunction: 'ease-out' } as const;
}
