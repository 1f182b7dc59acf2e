import type { ComponentProps } from 'react';
import { EkAutoScaledImage } from '@/core';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';

export function ZudImagePill(props: ComponentProps<typeof EkAutoScaledImage>) {
  const { isTablet } = useGetDeviceType();
  const size = isTablet ? 50 : 24;
  return <EkAutoScaledImage resizeMode="contain" width={size} height={size} {...props} />;
}
