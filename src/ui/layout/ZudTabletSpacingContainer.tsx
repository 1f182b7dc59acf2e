import { TEST_IDS } from '@/core';
import { useGetDeviceType } from './useGetDeviceType';
import { ZudContainer, type ZudContainerProps } from './ZudContainer';

/** Leaves a seventh of the width free on both sides of its content on tablets. */
export function ZudTabletSpacingContainer({
  children,
  flex,
  flexBasis,
  flexGrow,
  flexShrink,
  flexWrap,
  ...content
}: ZudContainerProps) {
  const { isTablet } = useGetDeviceType();
  return (
    <ZudContainer
      testID={TEST_IDS.ZudTabletSpacingContainer_ZudContainer}
      flexDirection="row"
      {...{ flex, flexBasis, flexGrow, flexShrink, flexWrap }}
    >
      {isTablet && <ZudContainer flex={1} />}
      <ZudContainer testID={TEST_IDS.ZudTabletSpacingContainer_ZudContainer_Children} {...content} flex={5}>
        {children}
      </ZudContainer>
      {isTablet && <ZudContainer flex={1} />}
    </ZudContainer>
  );
}
