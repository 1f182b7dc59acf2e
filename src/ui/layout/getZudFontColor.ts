import type { ZudColorKey } from '@/core';

export type ZudColorType = keyof typeof COLOR_KEYS;
export type ZudShade = 'dark' | 'medium' | 'light';

/** The theme colour in which text of a colour type is written. */
export function getZudFontColor(colorType: ZudColorType, shade: ZudShade): ZudColorKey {
  return colorType === 'info' ? 'info' : getZudColorKey(colorType, shade);
}

/** The theme colour in which areas and lines of a colour type are drawn. */
export function getZudColorKey(colorType: ZudColorType, shade: ZudShade): ZudColorKey {
  const key = colorType === 'white' ? 'white' : COLOR_KEYS[colorType]?.[shade];
  if (!key) {
    throw new Error('Invalid color');
  }
  return key;
}

const COLOR_KEYS = {
  success: { dark: 'successDark', medium: 'success', light: 'successLight' },
  warning: { dark: 'warningDark', medium: 'warning', light: 'warningLight' },
  error: { dark: 'errorDark', medium: 'error', light: 'errorLight' },
  primary: { dark: 'primaryDark', medium: 'primary', light: 'primaryLight' },
  accent: { dark: 'accentDark', medium: 'accent', light: 'accentLight' },
  info: { dark: 'grayDark', medium: 'info', light: 'gray500' },
  'info-blue': { dark: 'blueText', medium: 'blueBorder', light: 'blueBackground' },
  white: { dark: 'white', medium: 'white', light: 'white' },
} satisfies Record<string, Record<ZudShade, ZudColorKey>>;
