import type { ViewStyle } from 'react-native';
import { darken, getReadableTextColor, lighten, transparentize } from '@/common';
import { useZudTheme, type ZudColorKey, type ZudTheme } from '@/core';
import { getReadableColorKey } from '@/ui/layout/getReadableColorKey';
import { getZudColorKey, getZudFontColor, type ZudColorType } from '@/ui/layout/getZudFontColor';
import { LIGHTEN_DISABLED_VALUE } from '@/ui/text/ZudTextBase';
import { getButtonSize, type ZudButtonSize } from './buttonSizes';

export type ZudButtonType = keyof typeof BUTTON_TYPES;

export function useGetButtonStyles(
  size: ZudButtonSize,
  colorType: ZudColorType,
  buttonType: ZudButtonType,
  disabled = false,
  isIconButton = false,
) {
  const { colors, buttonBorderRadius } = useZudTheme();
  const { horizontal, vertical } = getButtonSize(size);
  const look = getButtonType(buttonType).getColors(colors, colorType);
  const labelColor = colors[getButtonLabelColor(colors, buttonType, colorType)];

  return {
    borderRadius: { borderRadius: buttonBorderRadius },
    contentContainer: {
      paddingHorizontal: isIconButton ? vertical : horizontal,
      paddingVertical: vertical,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
    },
    container: {
      backgroundColor: disabled ? look.disabled : look.background,
      borderColor: disabled ? look.disabledBorder : look.border,
      borderWidth: 1,
    },
    containerPressed: { backgroundColor: look.pressed },
    icon: { color: disabled ? lighten(labelColor, LIGHTEN_DISABLED_VALUE) : labelColor },
  } satisfies Record<string, ViewStyle | { color: string }>;
}

/** The theme colour of a button's label and icons. */
export function getButtonLabelColor(
  colors: ZudTheme['colors'],
  buttonType: ZudButtonType,
  colorType: ZudColorType,
): ZudColorKey {
  return getButtonType(buttonType).getLabelColor(colors, colorType);
}

function getButtonType(buttonType: ZudButtonType) {
  if (!(buttonType in BUTTON_TYPES)) {
    throw new Error('Button type not supported');
  }
  return BUTTON_TYPES[buttonType];
}

type ButtonTypeLook = {
  getLabelColor: (colors: ZudTheme['colors'], colorType: ZudColorType) => ZudColorKey;
  getColors: (
    colors: ZudTheme['colors'],
    colorType: ZudColorType,
  ) => Record<'background' | 'pressed' | 'disabled' | 'border' | 'disabledBorder', string>;
};

const BUTTON_TYPES = {
  filled: {
    getLabelColor: (colors, colorType) => getReadableTextColor(colors[getZudColorKey(colorType, 'medium')]),
    getColors: (colors, colorType) => {
      const background = colors[getZudColorKey(colorType, 'medium')];
      const disabled = lighten(background, LIGHTEN_DISABLED_VALUE);
      return {
        background,
        pressed: darken(background, 0.2),
        disabled,
        border: background,
        disabledBorder: disabled,
      };
    },
  },
  outlined: {
    getLabelColor: (colors, colorType) => getReadableColorKey(colors, getZudFontColor(colorType, 'dark')),
    getColors: ({ white, borderGray }) => ({
      background: white,
      pressed: darken(white, 0.1),
      disabled: lighten(white, LIGHTEN_DISABLED_VALUE),
      border: borderGray,
      disabledBorder: borderGray,
    }),
  },
  text: {
    // White ones stand on dark pictures.
    getLabelColor: (colors, colorType) =>
      colorType === 'white' ? 'white' : getReadableColorKey(colors, getZudFontColor(colorType, 'dark')),
    getColors: ({ black, transparentBlack }) => ({
      background: transparentize(black, 0),
      pressed: transparentize(black, 0.1),
      disabled: transparentize(black, 0),
      border: transparentBlack,
      disabledBorder: transparentBlack,
    }),
  },
} satisfies Record<string, ButtonTypeLook>;
