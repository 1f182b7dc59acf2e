import { type DimensionValue, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { TEST_IDS, useZudTheme } from '@/core';
import { getBorderRadius } from '@/ui/layout/getBorderRadius';

type ZudSkeletonProps = { width?: DimensionValue; height?: DimensionValue };

/** Stands where something will be once it has loaded. */
export function ZudSkeleton({ width = '100%', height = 100 }: ZudSkeletonProps) {
  const { gray200, gray400 } = useZudTheme().colors;
  const isStill = useReducedMotion();

  return (
    <View
      testID={TEST_IDS.ZudSkeleton_View_Ancestor}
      aria-hidden
      style={{ width, height, borderRadius: getBorderRadius('md'), overflow: 'hidden' }}
    >
      <Animated.View
        testID={TEST_IDS.ZudSkeleton_AnimatedView}
        style={[
          { flex: 1, backgroundColor: gray200 },
          !isStill && {
            animationName: {
              '0%': { backgroundColor: gray200 },
              '50%': { backgroundColor: gray400 },
              '100%': { backgroundColor: gray200 },
            },
            animationDuration: 1000,
            animationIterationCount: 'infinite',
            animationTimingFunction: 'linear',
          },
        ]}
      />
    </View>
  );
}
