import type { ReactNode } from 'react';
import { ZudContainer, ZudKeyboardAwareScrollContainer } from '@/ui';

/** A step of a migration: its content scrolls, the footer stays. */
export function MigrationLayout({ content, footer }: { content: ReactNode; footer?: ReactNode }) {
  return (
    <ZudContainer flex={1}>
      <ZudContainer flex={1}>
        <ZudKeyboardAwareScrollContainer>{content}</ZudKeyboardAwareScrollContainer>
      </ZudContainer>
      {footer}
    </ZudContainer>
  );
}
