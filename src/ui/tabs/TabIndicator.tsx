import Animated from 'react-native-reanimated';
import { TEST_IDS } from '@/core';
import { useStyleTransition } from '@/ui/layout/useStyleTransition';

type TabIndicatorProps = { index: number; count: number; color?: string };

/** The line under the selected one of equally wide tabs. */
export function TabIndicator({ index, count, color }: TabIndicatorProps) {
  const slide = useStyleTransition(['left', 'width'], 200);
  const share = 100 / Math.max(count, 1);
  return (
    <Animated.View
      testID={TEST_IDS.Tabs_AnimatedView}
      style={[
        {
          position: 'absolute',
          bottom: 0,
          left: `${share * index}%`,
          width: `${share}%`,
          height: 2,
          backgroundColor: color,
        },
        slide,
      ]}
    />
  );
}
