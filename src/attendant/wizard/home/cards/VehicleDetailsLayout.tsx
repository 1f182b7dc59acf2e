import type { PropsWithChildren } from 'react';
import { useGetDeviceType, ZudTabletSpacingContainer } from '@/ui';

/** The column of cards and buttons that staff see of a customer. */
export function VehicleDetailsLayout({ children }: PropsWithChildren) {
  const { isTablet } = useGetDeviceType();
  return (
    <ZudTabletSpacingContainer
      gap={4}
      paddingTop={isTablet ? 10 : 6}
      paddingBottom={10}
      paddingHorizontal={isTablet ? 0 : 4}
    >
      {children}
    </ZudTabletSpacingContainer>
  );
}
