import { View } from 'react-native';
import { ProgressBar } from 'react-native-paper';
import { TEST_IDS, useZudTheme, type ZudColorKey } from '@/core';

export type ProgressBarColorType = keyof typeof BAR_COLORS;

type ZudIntervalProgressBarProps = {
  /** From 0 to 1. */
  progress: number;
  colorType?: ProgressBarColorType;
  rounded?: boolean;
};

export function ZudIntervalProgressBar({ progress, colorType = 'primary', rounded }: ZudIntervalProgressBarProps) {
  const { colors } = useZudTheme();
  const { fill, track } = BAR_COLORS[colorType] ?? BAR_COLORS.primary;
  return (
    <View testID={TEST_IDS.ZudIntervalProgressBar_View_Ancestor} style={{ width: '100%', height: BAR_HEIGHT }}>
      <ProgressBar
        testID={TEST_IDS.ZudIntervalProgressBar_ProgressBar}
        // The bar measures: nothing is under way.
        role="meter"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(progress * 100)}
        accessibilityLabel={`${Math.round(progress * 100)} %`}
        progress={progress}
        color={colors[fill]}
        style={{ height: BAR_HEIGHT, borderRadius: rounded ? 4 : 0, backgroundColor: colors[track] }}
      />
    </View>
  );
}

const BAR_HEIGHT = 8;

const BAR_COLORS = {
  primary: { fill: 'primary', track: 'gray400' },
  success: { fill: 'success', track: 'gray400' },
  warning: { fill: 'warning', track: 'gray400' },
  accent: { fill: 'accent', track: 'gray400' },
  accentPrimary: { fill: 'accent', track: 'primary' },
  error: { fill: 'error', track: 'gray400' },
} satisfies Record<string, { fill: ZudColorKey; track: ZudColorKey }>;
