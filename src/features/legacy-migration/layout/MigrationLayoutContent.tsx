import type { PropsWithChildren } from 'react';
import { ZudTabletSpacingContainer } from '@/ui';

/** The column in which a step of a migration shows its cards. */
export function MigrationLayoutContent({ children }: PropsWithChildren) {
  return (
    <ZudTabletSpacingContainer paddingHorizontal={4} paddingVertical={6} gap={4}>
      {children}
    </ZudTabletSpacingContainer>
  );
}
