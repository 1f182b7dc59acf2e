import { useZudTheme } from '@/core';
import { useZudFontSize, type ZudTextType } from './useZudFontSize';

export type ZudFontWeight = keyof typeof THEME_FONT;

/** Family, weight and size in which a type of text is written. */
export function useZudFontStyle(fontWeight: ZudFontWeight, type: ZudTextType) {
  const { fonts } = useZudTheme();
  return { ...fonts[THEME_FONT[fontWeight] ?? THEME_FONT.normal], ...useZudFontSize(type) };
}

// The theme names each of its fonts one step lighter than the face that it holds.
const THEME_FONT = { light: 'light', normal: 'regular', bold: 'medium' } as const;
