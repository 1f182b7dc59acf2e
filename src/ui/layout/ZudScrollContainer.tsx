import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { RefreshControl, ScrollView, type ScrollViewProps } from 'react-native';
import { transparentize } from '@/common';
import { TEST_IDS, useZudTheme, type ZudColorKey } from '@/core';
import { getTransparency } from './getTransparency';
import { useZudContainerStyles, type ZudContainerStyleProps } from './useZudContainerStyles';
import { ZudContainer } from './ZudContainer';

/** Layout properties are for the scrolled content. */
type ZudScrollContainerProps = PropsWithChildren<
  ZudContainerStyleProps &
    Pick<
      ScrollViewProps,
      | 'nestedScrollEnabled'
      | 'showsVerticalScrollIndicator'
      | 'keyboardShouldPersistTaps'
      | 'accessibilityLabel'
      /** 0 where nothing inside can be focused, or a keyboard couldn't scroll it. */
      | 'tabIndex'
    > & {
      /** Lets the content fade at the lower edge, over a height in points. */
      fadeOut?: FadeEdgeProps;
      refreshControl?: { refreshing: boolean; onRefresh: () => void };
    }
>;

export function ZudScrollContainer({
  children,
  fadeOut,
  refreshControl,
  nestedScrollEnabled,
  showsVerticalScrollIndicator,
  keyboardShouldPersistTaps = 'handled',
  accessibilityLabel,
  tabIndex,
  ...layout
}: ZudScrollContainerProps) {
  return (
    <ZudContainer testID={TEST_IDS.ZudScrollContainer_ZudContainer} flex={1}>
      <ScrollView
        testID={TEST_IDS.ZudScrollContainer_ScrollView}
        nestedScrollEnabled={nestedScrollEnabled}
        showsVerticalScrollIndicator={showsVerticalScrollIndicator}
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
        accessibilityLabel={accessibilityLabel}
        tabIndex={tabIndex}
        refreshControl={refreshControl && <RefreshControl {...refreshControl} />}
        contentContainerStyle={useZudContainerStyles(layout).container}
      >
        {children}
      </ScrollView>
      {fadeOut && <FadeEdge {...fadeOut} />}
    </ZudContainer>
  );
}

type FadeEdgeProps = { height?: number; color?: ZudColorKey };

function FadeEdge({ height = 150, color = 'surface' }: FadeEdgeProps) {
  const fadeColor = useZudTheme().colors[color];
  const withOpacity = (opacity: number) => transparentize(fadeColor, opacity);
  return (
    <LinearGradient
      testID={TEST_IDS.ZudScrollContainer_LinearGradient}
      colors={[withOpacity(0), withOpacity(getTransparency('heavy')), withOpacity(1), withOpacity(1)]}
      style={{ position: 'absolute', bottom: 0, width: '100%', height, pointerEvents: 'none' }}
    />
  );
}
