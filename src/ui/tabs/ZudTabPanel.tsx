import type { PropsWithChildren } from 'react';
import { ZudContainer } from '@/ui/layout/ZudContainer';

/** What shows while the tab of the same value is selected. */
export function ZudTabPanel({ children }: PropsWithChildren<{ value: unknown }>) {
  return (
    <ZudContainer flexGrow={1} flexShrink={0} flexBasis={0}>
      {children}
    </ZudContainer>
  );
}
