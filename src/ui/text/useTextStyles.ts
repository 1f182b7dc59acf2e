import type { StyleProp, TextStyle } from 'react-native';
import { useZudTheme } from '@/core';
import { mergeStyles } from '@/ui/layout/mergeStyles';
import { getItalicFamily } from './getItalicFamily';

type FontWeight = TextStyle['fontWeight'];

/** The style of an `EkText`: the theme's font for its weight, and sizes that look alike in every family. */
export function useTextStyles(style: StyleProp<TextStyle>, defaultWeight: FontWeight, size?: number): TextStyle {
  const { fonts, colors } = useZudTheme();
  const { fontWeight = defaultWeight, fontStyle, ...merged } = mergeStyles(style);
  const font = fonts[getThemeFont(fontWeight)];
  const factor = getNormalizationScale(font.fontFamily);

  return {
    ...merged,
    ...font,
    ...(fontStyle === 'italic' && { fontFamily: getItalicFamily(font.fontFamily) }),
    color: merged.color ?? colors.black ?? '#000',
    fontSize: (size ?? merged.fontSize ?? 14) * factor,
    ...(typeof merged.height === 'number' && { height: merged.height * factor }),
    ...(merged.lineHeight !== undefined && { lineHeight: merged.lineHeight * factor }),
  };
}

/** The theme's font for a weight. It names each one a step lighter than the face that it holds. */
export function getThemeFont(fontWeight: FontWeight) {
  return THEME_FONTS[String(fontWeight)] ?? 'light';
}

const THEME_FONTS: Record<string, 'thin' | 'light' | 'regular' | 'medium'> = {
  100: 'thin',
  200: 'thin',
  300: 'thin',
  normal: 'light',
  400: 'light',
  500: 'regular',
  600: 'regular',
  bold: 'medium',
  700: 'medium',
  800: 'medium',
  900: 'medium',
};

function getNormalizationScale(fontFamily = '') {
  return NORMALIZATION_SCALES[fontFamily.replace(/-(Light|Regular|Medium|Bold)$/, '')] ?? 1;
}

/** Families that look smaller than the others at the same size. */
export const NORMALIZATION_SCALES: Record<string, number> = {
  Creepster: 1.125,
  Inter: 1,
  JosefinSans: 1,
  Lato: 1,
  LiberationSans: 1,
  NunitoSans: 1,
  OpenSans: 1,
  Poppins: 1,
  Roboto: 1,
  RobotoCondensed: 1.125,
  SourceSansPro: 1.125,
  Titillium: 1.125,
};
