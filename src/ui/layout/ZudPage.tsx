import type { PropsWithChildren } from 'react';
import { TEST_IDS } from '@/core';
import { ZudContainer, type ZudContainerProps } from './ZudContainer';
import { ZudDivider } from './ZudDivider';

type PageEdge = PropsWithChildren<{ displayDivider?: boolean }>;

/** A screen whose header and footer stay in place. */
export function ZudPage({ children, header, footer }: PropsWithChildren<{ header?: PageEdge; footer?: PageEdge }>) {
  return (
    <ZudContainer testID={TEST_IDS.ZudPage_ZudContainer} fullHeight>
      <ZudPageHeader>{header?.children}</ZudPageHeader>
      {header?.displayDivider && <ZudDivider />}
      <ZudPageContent>{children}</ZudPageContent>
      {footer?.displayDivider && <ZudDivider />}
      <ZudPageFooter>{footer?.children}</ZudPageFooter>
    </ZudContainer>
  );
}

export function ZudPageHeader(props: ZudContainerProps) {
  return <ZudContainer testID={TEST_IDS.ZudPageHeader_ZudContainer} {...props} />;
}

export function ZudPageContent(props: ZudContainerProps) {
  return <ZudContainer testID={TEST_IDS.ZudPageContent_ZudContainer} flex={1} {...props} />;
}

export function ZudPageFooter(props: ZudContainerProps) {
  return <ZudContainer testID={TEST_IDS.ZudPageFooter_ZudContainer} {...props} />;
}
