import { getReadableTextColor } from '@/common';
import { TEST_IDS, useZudTheme, type ZudColorKey } from '@/core';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudText } from '@/ui/text/ZudText';
import { ZudCard, type ZudCardProps } from './ZudCard';

type ZudCardWithHeaderProps = ZudCardProps & {
  /** Without it there is no band. */
  headerText?: string;
  /** By default white or black, whichever reads on the band. */
  headerTextColor?: ZudColorKey;
  headerBackgroundColor?: ZudColorKey;
};

export function ZudCardWithHeader({
  children,
  headerText,
  headerTextColor,
  headerBackgroundColor = 'primaryDark',
  ...card
}: ZudCardWithHeaderProps) {
  const { colors } = useZudTheme();
  const { isTablet } = useGetDeviceType();
  return (
    <ZudCard {...card}>
      {headerText ? (
        <ZudContainer
          testID={TEST_IDS.ZudCardWithHeader_ZudContainer_HeaderText}
          backgroundColor={headerBackgroundColor}
          paddingHorizontal={6}
          paddingVertical={isTablet ? 4 : 2}
        >
          <ZudText.BodyMd color={headerTextColor ?? getReadableTextColor(colors[headerBackgroundColor])}>
            {headerText}
          </ZudText.BodyMd>
        </ZudContainer>
      ) : null}
      {children}
    </ZudCard>
  );
}
