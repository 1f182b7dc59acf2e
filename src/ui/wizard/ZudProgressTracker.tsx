import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import type { ZudColorType } from '@/ui/layout/getZudFontColor';
import { calculateIntervalProgress } from './calculateIntervalProgress';
import { ZudIntervalConnectors } from './ZudIntervalConnectors';
import { type ProgressBarColorType, ZudIntervalProgressBar } from './ZudIntervalProgressBar';

type ZudProgressTrackerProps = {
  /** The thresholds, in any order. */
  intervals: number[];
  progress: number;
  /** The diameter of the markers. */
  size?: number;
  labelColor?: string;
  progressBarColorType?: ProgressBarColorType;
  connectorColor?: ZudColorType;
};

/** Shows how far a number has come on a ladder of thresholds, each with a segment of the same width. */
export function ZudProgressTracker({
  intervals,
  progress,
  size = 12,
  labelColor,
  progressBarColorType = 'primary',
  connectorColor = 'primary',
}: ZudProgressTrackerProps) {
  const thresholds = [...new Set(intervals)].filter(interval => interval !== 0).sort((a, b) => a - b);
  const intervalData = calculateIntervalProgress(progress, thresholds);

  return (
    <View testID={TEST_IDS.ZudProgressBarTracker_View_Ancestor} style={{ paddingTop: 16 }}>
      <View
        testID={TEST_IDS.ZudProgressBarTracker_View_Interval}
        style={{ flexDirection: 'row', alignItems: 'center', minHeight: size }}
      >
        {intervalData.map(datum => (
          <View key={datum.interval} testID={TEST_IDS.ZudProgressBarTracker_View_IntervalDatum} style={{ flex: 1 }}>
            <ZudIntervalProgressBar progress={datum.progress} colorType={progressBarColorType} />
          </View>
        ))}
        <ZudIntervalConnectors
          intervalData={intervalData}
          intervalWidth={100 / Math.max(intervalData.length, 1)}
          size={size}
          connectorColor={connectorColor}
          labelColor={labelColor}
        />
      </View>
    </View>
  );
}
