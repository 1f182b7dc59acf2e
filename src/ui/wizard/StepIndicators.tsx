import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { getReadableTextColor } from '@/common';
import { TEST_IDS, useZudTheme, type ZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { getReadableColorKey } from '@/ui/layout/getReadableColorKey';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { EkText } from '@/ui/text/EkText';

/** The diameter of a step's node. */
export const CIRCLE_SIZE = 50;
/** The thickness of rings and bars. */
export const BORDER_WIDTH = 4;

export const getActiveColorFromTheme =
  ({ colors }: ZudTheme) =>
  (active: boolean) =>
    active ? colors.primary : colors.grayMedium;

/** Texts need a stronger gray than rings and bars. */
const getTextColor = ({ colors }: ZudTheme, active: boolean) =>
  colors[active ? getReadableColorKey(colors, 'primary') : 'grayDark'];

type BarProps = { active?: boolean; numberOfNodes: number; testID?: string };

/** Joins two nodes of a row that spans the window. */
export function Bar({ active = false, numberOfNodes, testID = TEST_IDS.Bar_View }: BarProps) {
  const getColor = getActiveColorFromTheme(useZudTheme());
  const width = useBarWidth(numberOfNodes);
  return <View testID={testID} style={{ width, height: BORDER_WIDTH, backgroundColor: getColor(active) }} />;
}

export function useBarWidth(numberOfNodes: number) {
  const { width: windowWidth } = useGetDeviceType();
  const share = (windowWidth - CIRCLE_SIZE * numberOfNodes) / numberOfNodes;
  return Math.max(0, Math.min(share, LONGEST_BAR));
}

const LONGEST_BAR = 280;

type CircleProps = {
  label: string;
  active?: boolean;
  /** What the label may take before it becomes smaller. */
  labelWidth?: number;
  testID?: string;
};

export function CircleBase({
  label,
  active = false,
  labelWidth = LABEL_WIDTH,
  style,
  testID = TEST_IDS.CircleBase_View_Ancestor,
  children,
}: PropsWithChildren<CircleProps & { style?: StyleProp<ViewStyle> }>) {
  const theme = useZudTheme();
  return (
    <View style={{ alignItems: 'center' }}>
      <View
        testID={testID}
        style={[
          {
            width: CIRCLE_SIZE,
            height: CIRCLE_SIZE,
            borderRadius: CIRCLE_SIZE / 2,
            alignItems: 'center',
            justifyContent: 'center',
          },
          style,
        ]}
      >
        {children}
      </View>
      <EkText.Bold
        size={10}
        numberOfLines={1}
        adjustsFontSizeToFit
        maxFontSizeMultiplier={1.5}
        style={{
          position: 'absolute',
          top: CIRCLE_SIZE * 1.15,
          width: labelWidth,
          maxWidth: labelWidth,
          textAlign: 'center',
          textTransform: 'uppercase',
          color: getTextColor(theme, active),
        }}
      >
        {label}
      </EkText.Bold>
    </View>
  );
}

const LABEL_WIDTH = 3 * CIRCLE_SIZE;

export function CircleText({ insideText, ...circle }: CircleProps & { insideText: string }) {
  const { active = false } = circle;
  const theme = useZudTheme();
  const borderColor = getActiveColorFromTheme(theme)(active);
  return (
    <CircleBase {...circle} style={{ borderWidth: BORDER_WIDTH, borderColor }}>
      <EkText.Bold size={20} maxFontSizeMultiplier={1.5} style={{ color: getTextColor(theme, active) }}>
        {insideText}
      </EkText.Bold>
    </CircleBase>
  );
}

export function CircleComplete(circle: CircleProps) {
  const backgroundColor = getActiveColorFromTheme(useZudTheme())(circle.active ?? false);
  return (
    <CircleBase {...circle} style={{ backgroundColor }}>
      <Icon name="checkbox-marked-circle-outline" size={20} iconColor={getReadableTextColor(backgroundColor)} />
    </CircleBase>
  );
}
