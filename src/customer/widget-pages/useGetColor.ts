import { getReadableTextColor } from '@/common';
import { useZudTheme } from '@/core';
import type { WidgetColor } from './WidgetPageConfig';

export function useGetColor() {
  const { colors } = useZudTheme();

  const getColor = (color?: WidgetColor | null) => {
    if (color === 'SECONDARY') return colors.accent;
    return (typeof color === 'object' && color?.hexCode) || colors.primary;
  };

  return {
    getColor,
    /** For what stands on a fill. Left out by the tenant, it would vanish on a fill of the same colour. */
    getColorOn: (fill: string, color?: WidgetColor | null) =>
      !color && fill === colors.primary ? getReadableTextColor(fill) : getColor(color),
  };
}
