import { isValidElement, type ReactNode } from 'react';
import { TEST_IDS } from '@/core';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudSpacer } from '@/ui/layout/ZudSpacer';
import { ZudText } from '@/ui/text/ZudText';

export function ZudListCardRow({ header, data }: { header: string; data: ReactNode }) {
  return (
    <ZudContainer testID={TEST_IDS.ZudListCardRow_View_Ancestor} flexShrink={1}>
      <ZudText.H6 color="info">{header}</ZudText.H6>
      <ZudSpacer height={5} />
      {isValidElement(data) ? data : <ZudText.P_Old>{data}</ZudText.P_Old>}
    </ZudContainer>
  );
}
