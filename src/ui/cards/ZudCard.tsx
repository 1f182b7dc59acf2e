import type { PropsWithChildren } from 'react';
import { View, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { lighten } from '@/common';
import { TEST_IDS, useZudTheme, type ZudColorKey } from '@/core';
import { type BorderRadiusName, getBorderRadius } from '@/ui/layout/getBorderRadius';
import { getSpacing } from '@/ui/layout/getSpacing';
import type { ZudColorType } from '@/ui/layout/getZudFontColor';
import { useGetZudColor } from '@/ui/layout/useGetZudColor';
import { ZudCardBase } from './ZudCardBase';

/** Styles that are not named here go to the card's surface. */
export type ZudCardProps = PropsWithChildren<
  Omit<ViewStyle, 'borderRadius' | 'padding' | 'gap' | 'width'> & {
    colorType?: ZudColorType;
    borderRadius?: BorderRadiusName;
    /** Padding and gap count in units of spacing. */
    padding?: number;
    gap?: number;
    /** The full width unless given. */
    width?: 'sm' | 'auto';
    fullHeight?: boolean;
    /** A ring around the card, which marks it as chosen. */
    glowConfig?: { color: ZudColorKey; animate?: boolean };
    testID?: string;
  }
>;

export function ZudCard({
  children,
  colorType = 'white',
  borderRadius = 'md',
  padding,
  gap,
  width,
  fullHeight = false,
  glowConfig,
  testID = TEST_IDS.ZudCard_View_Inner,
  ...style
}: ZudCardProps) {
  const size = { width: getWidth(width), flexGrow: fullHeight ? 1 : undefined } as const;
  const radius = getBorderRadius(borderRadius) ?? 0;

  return (
    <View testID={testID} style={size}>
      {glowConfig && <Glow {...glowConfig} cardRadius={radius} />}
      <ZudCardBase
        style={[
          size,
          { borderRadius: radius, padding: getSpacing(padding), gap: getSpacing(gap) },
          useSurfaceColors(colorType),
          style,
        ]}
      >
        {children}
      </ZudCardBase>
    </View>
  );
}

function getWidth(width: ZudCardProps['width']) {
  switch (width) {
    case undefined:
      return '100%';
    case 'sm':
      return 232;
    case 'auto':
      return undefined;
    default:
      throw new Error('Size not supported');
  }
}

function useSurfaceColors(colorType: ZudColorType) {
  const { colors } = useZudTheme();
  const getColor = useGetZudColor();
  const color = getColor(colorType, 'medium');
  return {
    borderColor: colorType === 'white' ? colors.borderGray : color,
    // The light shades of the tenant's own colours are too strong for an area that holds text.
    backgroundColor: TENANT_COLORS.includes(colorType) ? lighten(color, 0.9) : getColor(colorType, 'light'),
  };
}

const TENANT_COLORS: ZudColorType[] = ['primary', 'accent', 'info'];

type GlowProps = { color: ZudColorKey; animate?: boolean; cardRadius: number };

function Glow({ color, animate = false, cardRadius }: GlowProps) {
  const ringColor = useZudTheme().colors[color];
  const isStill = useReducedMotion() || !animate;
  return (
    ringColor && (
      <Animated.View
        style={[
          {
            position: 'absolute',
            top: -RING,
            right: -RING,
            bottom: -RING,
            left: -RING,
            borderRadius: cardRadius + 3,
            backgroundColor: ringColor,
          },
          !isStill && { animationName: { from: { opacity: 0 }, to: { opacity: 1 } }, animationDuration: 100 },
        ]}
      />
    )
  );
}

const RING = 4;
