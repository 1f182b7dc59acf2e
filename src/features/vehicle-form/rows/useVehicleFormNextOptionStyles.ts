import { transparentize } from '@/common';
import { useZudTheme } from '@/core';
import type { OptionStyles } from '@/ui';

/** Shows which row is to be filled in next. */
export function useVehicleFormNextOptionStyles() {
  const { colors } = useZudTheme();
  const highlight: OptionStyles = {
    pressableStyle: { backgroundColor: transparentize(colors.accentLight, 0.2) },
    // The usual colour is too pale to be read there.
    labelStyle: { color: colors.primaryDark },
  };
  return (isNext: boolean) => (isNext ? highlight : undefined);
}
