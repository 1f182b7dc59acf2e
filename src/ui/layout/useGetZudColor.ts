import { useZudTheme } from '@/core';
import { getZudColorKey, type ZudColorType, type ZudShade } from './getZudFontColor';

/** Gives the theme's colour for a colour type and a shade. */
export function useGetZudColor() {
  const { colors } = useZudTheme();
  return (colorType: ZudColorType, shade: ZudShade) => colors[getZudColorKey(colorType, shade)];
}
