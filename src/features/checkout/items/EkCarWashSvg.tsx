import { Path, Svg } from 'react-native-svg';
import { TEST_IDS } from '@/core';

/** A car under foam and bubbles. It fills its place. */
export function EkCarWashSvg({ fill = 'black' }: { fill?: string }) {
  return (
    <Svg testID={TEST_IDS.CarWash_EkCarWashSvg} width="100%" height="100%" viewBox="0 0 50 50">
      <Path d={OUTLINE} fill={fill} fillRule="evenodd" />
    </Svg>
  );
}

const bubble = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

const OUTLINE = [
  // The body with its windscreen, lamps and grille.
  'M10 30l4-9.5q1-2.5 3.500-2.500h15q2.500 0 3.500 2.500l4 9.500q3 1 3 4v8q0 1.500-1.500 1.500h-1v2q0 1.500-1.500 1.500h-4q-1.500 0-1.500-1.500v-2h-17v2q0 1.500-1.500 1.500h-4q-1.500 0-1.500-1.500v-2h-1q-1.500 0-1.500-1.500v-8q0-3 3-4z',
  'M14 29.500h22l-3-7.500q-.4-1-1.500-1h-13q-1.100 0-1.500 1z',
  bubble(13.5, 36, 2.2),
  bubble(36.5, 36, 2.2),
  'M19.500 35.500h11v3h-11z',
  // The foam.
  bubble(9, 15, 3),
  bubble(16, 9, 4),
  bubble(25, 11, 2.5),
  bubble(33, 7, 3.5),
  bubble(41, 13, 3),
  bubble(25, 4, 1.8),
  bubble(44, 22, 1.8),
  bubble(6, 23, 1.8),
].join('');
