import { ZudSkeleton } from '@/ui/images/ZudSkeleton';
import { ZudContainer } from '@/ui/layout/ZudContainer';

export function ZudLabelValueSkeleton() {
  return (
    <ZudContainer gap={2}>
      <ZudSkeleton height={18} width={150} />
      <ZudSkeleton height={18} width={100} />
    </ZudContainer>
  );
}
