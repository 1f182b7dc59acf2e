import { transparentize } from '@/common';
import { useZudTheme } from '@/core';

/** Shows which row is to be filled in next. */
export function useVehicleFormNextOptionStyles() {
  const { colors } = useZudTheme();
  return (isNext: boolean) => (isNext ? { backgroundColor: transparentize(colors.accentLight, 0.2) } : undefined);
}
