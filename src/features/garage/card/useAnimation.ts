import { useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useOnChange } from '@/core';

type StyleValues = Record<string, number | string>;

type AnimationOptions<From extends StyleValues> = Partial<Animated.TimingAnimationConfig> & {
  from: From;
  to: Record<keyof From, number | string>;
};

/** Styles for an `Animated.View` that move to `to` while the flag is on, and back to `from` when it is off. */
export function useAnimation<From extends StyleValues>(isOn: boolean, { from, to, ...timing }: AnimationOptions<From>) {
  const [progress] = useState(() => new Animated.Value(0));
  const isShown = useRef(false);

  useOnChange(() => {
    // A list mounts many that have nowhere to move.
    if (isShown.current === isOn) return;
    isShown.current = isOn;
    // Colours can't be animated by the native driver.
    Animated.timing(progress, { useNativeDriver: false, ...timing, toValue: isOn ? 1 : 0 }).start();
  }, [isOn]);

  const values = Object.keys(from).map((key: keyof From & string) => {
    const outputRange = [from[key], to[key]] as number[] | string[];
    return [key, progress.interpolate({ inputRange: [0, 1], outputRange })];
  });
  return Object.fromEntries(values) as Record<keyof From, Animated.AnimatedInterpolation<number | string>>;
}
