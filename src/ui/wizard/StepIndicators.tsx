import type { PropsWithChildren } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { TEST_IDS, useZudTheme, type ZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { EkText } from '@/ui/text/EkText';

/** The diameter of a step's node. */
export const CIRCLE_SIZE = 50;
/** The thickness of rings and bars. */
export const BORDER_WIDTH = 4;

export const getActiveColorFromTheme =
  ({ colors }: ZudTheme) =>
  (active: boolean) =>
    active ? colors.primaryLight : colors.grayMedium;

/** Joins two nodes of a row that spans the window. */
export function Bar({ active = false, numberOfNodes }: { active?: boolean; numberOfNodes: number }) {
  const getColor = getActiveColorFromTheme(useZudTheme());
  const { width: windowWidth } = useWindowDimensions();
  const share = (windowWidth - CIRCLE_SIZE * numberOfNodes) / numberOfNodes;
  const width = Math.max(0, Math.min(share, LONGEST_BAR));
  return <View testID={TEST_IDS.Bar_View} style={{ width, height: BORDER_WIDTH, backgroundColor: getColor(active) }} />;
}

const LONGEST_BAR = 280;

type CircleProps = { label: string; active?: boolean };

export function CircleBase({
  label,
  active = false,
  style,
  children,
}: PropsWithChildren<CircleProps & { style?: StyleProp<ViewStyle> }>) {
  const color = getActiveColorFromTheme(useZudTheme())(active);
  return (
    <View style={{ alignItems: 'center' }}>
      <View
        testID={TEST_IDS.CircleBase_View_Ancestor}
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
        size={8}
        numberOfLines={1}
        style={{
          position: 'absolute',
          top: CIRCLE_SIZE * 1.15,
          width: CIRCLE_SIZE * 3,
          maxWidth: CIRCLE_SIZE * 3,
          textAlign: 'center',
          textTransform: 'uppercase',
          color,
        }}
      >
        {label}
      </EkText.Bold>
    </View>
  );
}

export function CircleText({ label, active = false, insideText }: CircleProps & { insideText: string }) {
  const color = getActiveColorFromTheme(useZudTheme())(active);
  return (
    <CircleBase label={label} active={active} style={{ borderWidth: BORDER_WIDTH, borderColor: color }}>
      <EkText.Bold size={20} style={{ color }}>
        {insideText}
      </EkText.Bold>
    </CircleBase>
  );
}

export function CircleComplete({ label, active = false }: CircleProps) {
  const backgroundColor = getActiveColorFromTheme(useZudTheme())(active);
  return (
    <CircleBase label={label} active={active} style={{ backgroundColor }}>
      <Icon name="checkbox-marked-circle-outline" size={20} iconColor="white" />
    </CircleBase>
  );
}
