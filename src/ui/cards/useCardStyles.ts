import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';

export function useCardStyles() {
  return useGetDeviceType().isTablet ? { padding: 24, iconSize: 36 } : { padding: 16, iconSize: 24 };
}
