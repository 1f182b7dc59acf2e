import type { PropsWithChildren } from 'react';
import { OCRScanLookupIconButton } from '@/features/vehicle-capture/OCRScanLookupIconButton';
import { ZudContainer } from '@/ui';

/** An input, with a way to scan what it asks for. */
export function MemberInputLookupLayout({ onScanPress, children }: PropsWithChildren<{ onScanPress?: () => void }>) {
  return (
    <ZudContainer fullWidth>
      {onScanPress && <OCRScanLookupIconButton onClick={onScanPress} styles={{ alignSelf: 'flex-end' }} />}
      {children}
    </ZudContainer>
  );
}
