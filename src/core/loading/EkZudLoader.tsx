import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import Svg, { G, Path, Rect } from 'react-native-svg';
import { darken } from '@/common';

/** A car under a shower, drawn in the colours of its body and its lights. It needs no document. */
export function EkZudLoader({ colors: [body, lights] }: { colors: [body: string, lights: string] }) {
  return (
    <View style={styles.canvas}>
      <Droplets />
      <Svg width={SIZE} height={SIZE} viewBox="0 0 60 60">
        <Car body={body} lights={lights} />
        <ShowerBar />
      </Svg>
    </View>
  );
}

const SIZE = 200;
/** The drawing is made in units: sixty of them are its width. */
const UNIT = SIZE / 60;

/** How far a droplet falls, in units. It fades on its way and begins again at the top. */
const FALL = 5.5;
const FALL_MS = 950;

/** How far into its fall each droplet is at the start, so that they don't fall as one. */
const UPPER_ROW = {
  y: 9,
  droplets: [
    [6, 0],
    [14, 1],
    [22, 2],
    [30, 3],
    [38, 2],
    [46, 0],
    [54, 4],
  ],
} as const;
const LOWER_ROW = {
  y: 11,
  droplets: [
    [10, 3],
    [18, 4],
    [26, 1],
    [34, 0],
    [42, 1],
    [50, 2],
  ],
} as const;

function Droplets() {
  const [fall] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const rain = Animated.loop(
      Animated.timing(fall, {
        toValue: 1,
        duration: FALL_MS,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    rain.start();
    return () => rain.reset();
  }, [fall]);

  return [UPPER_ROW, LOWER_ROW].map(({ y, droplets }) =>
    droplets.map(([x, phase]) => {
      const offset = fall.interpolate(fallFrom(phase));
      return (
        <Animated.View
          key={x}
          style={[
            styles.droplet,
            {
              left: (x - 1) * UNIT,
              top: y * UNIT,
              opacity: offset.interpolate(FADE),
              transform: [{ translateY: Animated.multiply(offset, UNIT) }],
            },
          ]}
        />
      );
    }),
  );
}

function fallFrom(phase: number) {
  if (phase === 0) return { inputRange: [0, 1], outputRange: [0, FALL] };
  const restart = (FALL - phase) / FALL;
  return { inputRange: [0, restart, restart, 1], outputRange: [phase, FALL, 0, phase] };
}

/** Whole and gone a little before the ends of the fall. */
const FADE = {
  inputRange: [0, 0.1 * FALL, 0.1 * FALL, 0.9 * FALL, 0.9 * FALL, FALL],
  outputRange: [1, 1, 0.9, 0.1, 0, 0],
};

function Car({ body, lights }: { body: string; lights: string }) {
  return (
    <>
      <G fill={body}>
        <Path d="M1 53V33L3 31H57L59 33V53Z" />
        <Rect x={1} y={27} width={6} height={4} />
        <Rect x={53} y={27} width={6} height={4} />
      </G>
      <Path d="M50 53V31H57L59 33V53Z" fill={darken(body, 0.3)} />
      <Path d="M7 31L13 19H47L53 31Z" fill="#02a9f4" />
      <Path d="M44 31L39 19H47L53 31Z" fill="#0377bc" />
      <Path d="M3 53H14V59H3ZM46 53H57V59H46ZM18 39H42L39 44H21Z" fill="#607d8b" />
      <Path d="M9 53H14V59H9ZM52 53H57V59H52ZM35 39H42L39 44H35Z" fill="#37474f" />
      <Path d="M5 39H15V44H5ZM45 39H55V44H45Z" fill={lights} />
      <Path d="M51 39H55V44H51Z" fill={darken(lights, 0.3)} />
      <G fill="none" stroke="black">
        <Path d="M0.5 53.5V33L3 30.5H57L59.5 33V53.5ZM6.5 30.5L12.7 18.5H47.3L53.5 30.5" />
        <Path d="M0.5 33V26.5H7.5V30.5M59.5 33V26.5H52.5V30.5M2.5 53.5V59.5H14.5V53.5M45.5 53.5V59.5H57.5V53.5" />
        <Path d="M18 39H42L39 44H21ZM5 39H15V44H5ZM45 39H55V44H45Z" />
      </G>
      <Path d="M5 48H14V50H5ZM20 48H40V50H20ZM46 48H55V50H46Z" />
    </>
  );
}

function ShowerBar() {
  return (
    <>
      <Path d="M9 7H11V10H9ZM17 7H19V10H17ZM25 7H27V10H25ZM33 7H35V10H33ZM41 7H43V10H41ZM49 7H51V10H49Z" />
      <Path d="M1 1H59V4Q59 7 56 7H4Q1 7 1 4Z" fill="#7f8e94" />
      <Path d="M53 1H59V4Q59 7 56 7H53Z" fill="#545c60" />
      <Path d="M0.5 0.5H59.5V4Q59.5 7.5 56 7.5H4Q0.5 7.5 0.5 4Z" fill="none" stroke="black" />
    </>
  );
}

const styles = StyleSheet.create({
  canvas: { width: SIZE, height: SIZE },
  droplet: {
    position: 'absolute',
    width: 2 * UNIT,
    height: 4 * UNIT,
    borderRadius: UNIT,
    backgroundColor: 'rgba(5, 131, 187, 1)',
  },
});
