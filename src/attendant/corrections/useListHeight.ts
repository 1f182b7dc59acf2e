import { useGetDeviceType } from '@/ui';

/** What a correction's dialog can give to a list, beside its title and buttons. */
export function useListHeight() {
  const { height, isTablet } = useGetDeviceType();
  return Math.max(height - (isTablet ? 450 : 350), 200);
}
