import { MD2LightTheme } from 'react-native-paper';
import { darken, EkColors, getReadableTextColor, getZudColors, normalizeHexString } from '@/common';
import { getFontFamily } from './getFontFamily';
import type { Theme } from './Theme';

export type ZudTheme = ReturnType<typeof createZudTheme>;
export type ZudColorKey = keyof ZudTheme['colors'];

/** What every screen draws with: the controls' light theme in the tenant's fonts, colours and shapes. */
export function createZudTheme(theme?: Theme | null) {
  const colors = theme ? createColors(theme) : { ...DEFAULT_COLORS, ...MD2LightTheme.colors };
  return {
    ...MD2LightTheme,
    roundness: 2,
    fonts: createFonts(theme?.font_key ?? 'Roboto'),
    colors: {
      ...colors,
      /** For texts and icons on white: the accent, unless the tenant chose one that is too light to read there. */
      accentText: getReadableTextColor(colors.accent) === 'white' ? colors.accent : colors.black,
      /** For texts: the tone of errors is too pale to read on the grey of pages. */
      errorText: darken(colors.error, 0.1),
    },
    buttonBorderRadius: theme?.button_border_radius ?? 48,
    homeOverlay: theme ? createHomeOverlay(theme) : undefined,
  };
}

/** The colours of a theme that can't be drawn with. The controls' own stand in for them. */
export function findUnusableColors(theme: Theme) {
  return COLOR_FIELDS.filter(field => !toLongHex(theme[field])).map(field => `${field}: ${theme[field]}`);
}

const COLOR_FIELDS = ['primary_color', 'secondary_color', 'info_color'] as const;

const DEFAULT_COLORS = getZudColors(MD2LightTheme.colors.primary, MD2LightTheme.colors.accent, EkColors.lightBlue);

function createColors(theme: Theme) {
  return {
    ...MD2LightTheme.colors,
    background: MD2LightTheme.colors.surface,
    ...getZudColors(
      toLongHex(theme.primary_color) ?? DEFAULT_COLORS.primary,
      toLongHex(theme.secondary_color) ?? DEFAULT_COLORS.accent,
      toLongHex(theme.info_color) ?? DEFAULT_COLORS.info,
    ),
  };
}

function toLongHex(color?: string | null) {
  try {
    return color ? normalizeHexString(color.trim()) : undefined;
  } catch {
    return undefined;
  }
}

function createFonts(family: string) {
  return {
    thin: { fontFamily: getFontFamily(`${family}-Light`), fontWeight: '100' },
    light: { fontFamily: getFontFamily(`${family}-Regular`), fontWeight: '300' },
    regular: { fontFamily: getFontFamily(`${family}-Medium`), fontWeight: '400' },
    medium: { fontFamily: getFontFamily(`${family}-Bold`), fontWeight: '500' },
  } as const;
}

function createHomeOverlay(theme: Theme) {
  return {
    homeOverlayConfig: theme.home_screen_overlay_config,
    homeOverlayColor: theme.home_screen_overlay_color,
    homeButtonBackgroundColorOverride: theme.home_screen_button_background_color_override,
    homeButtonFontColorOverride: theme.home_screen_button_font_color_override,
    autoCapitalizeHomeButtonText: theme.auto_capitalize_home_screen_button_text,
    statusBarFontColor: theme.status_bar_font_color,
    hideDeviceStatusBar: theme.hide_device_status_bar,
  };
}
