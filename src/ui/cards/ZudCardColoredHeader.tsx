import { ZudContainer } from '@/ui/layout/ZudContainer';
import type { ZudCardHeaderProps } from './ZudCardHeader';
import { ZudRow } from './ZudRow';

export function ZudCardColoredHeader({ left, right, backgroundColor }: ZudCardHeaderProps) {
  return (
    <ZudContainer backgroundColor={backgroundColor} paddingLeft={4} paddingRight={3} paddingVertical={1}>
      <ZudRow left={left} right={right} />
    </ZudContainer>
  );
}
