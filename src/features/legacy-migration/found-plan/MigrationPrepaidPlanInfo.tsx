import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText } from '@/core';
import { ZudContainer, ZudIcon, ZudText } from '@/ui';

/** Tells the holder of a prepaid plan that it ends, and when. */
export function MigrationPrepaidPlanInfo({ cancelDate }: { cancelDate: string }) {
  const text = useConfigurableText();
  const fallback = 'This is a prepaid plan that will automatically expire on [cancelDate] unless extended.';

  return (
    <ZudContainer
      testID={TEST_IDS.MigrationPrepaidPlanInfo_ZudContainer_Ancestor}
      flexDirection="row"
      alignItems="center"
      gap={3}
      padding={4}
      borderRadius="md"
      borderWidth={1}
      borderColor="warning"
      backgroundColor="warningLight"
    >
      <ZudIcon icon="information-outline" size="sm" color="warningDark" />
      <ZudText.BodySm color="warningDark" style={{ flexShrink: 1 }}>
        {text(EConfigurableText.MigratedPrepaidPlanInfoText, fallback).replace('[cancelDate]', () => cancelDate)}
      </ZudText.BodySm>
    </ZudContainer>
  );
}
