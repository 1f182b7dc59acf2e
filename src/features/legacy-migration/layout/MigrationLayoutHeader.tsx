import { TEST_IDS } from '@/core';
import { ZudContainer, ZudText } from '@/ui';

export function MigrationLayoutHeader({ header, subheader }: { header: string; subheader: string }) {
  return (
    <ZudContainer
      testID={TEST_IDS.MigrationLayoutHeader_ZudContainer}
      fullWidth
      backgroundColor="primary"
      paddingHorizontal={6}
      paddingVertical={6}
      gap={2}
    >
      <ZudText.BodyXl
        testID={TEST_IDS.MigrationLayoutHeader_ZudTextBodyXl_Header}
        role="heading"
        fontWeight="bold"
        color="white"
      >
        {header}
      </ZudText.BodyXl>
      <ZudText.BodyLg testID={TEST_IDS.MigrationLayoutHeader_ZudTextBodyXl_SubHeader} color="white">
        {subheader}
      </ZudText.BodyLg>
    </ZudContainer>
  );
}
