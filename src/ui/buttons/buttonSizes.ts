import { ButtonTextLg, ButtonTextMd, ButtonTextSm, ButtonTextXl, ButtonTextXXl } from '@/ui/text/ZudText';

export type ZudButtonSize = keyof typeof BUTTON_SIZES;

/** What differs between the sizes of a button; lengths in points. */
export function getButtonSize(size: ZudButtonSize) {
  if (!(size in BUTTON_SIZES)) {
    throw new Error('Size not supported');
  }
  return BUTTON_SIZES[size];
}

export const getButtonIconSize = (size: ZudButtonSize) => getButtonSize(size).iconSize;

export const getIconButtonIconSize = (size: ZudButtonSize) => getButtonSize(size).iconButtonIconSize;

const BUTTON_SIZES = {
  xxl: { horizontal: 40, vertical: 24, iconSize: 32, iconButtonIconSize: 32, Label: ButtonTextXXl },
  xl: { horizontal: 32, vertical: 16, iconSize: 32, iconButtonIconSize: 32, Label: ButtonTextXl },
  lg: { horizontal: 24, vertical: 12, iconSize: 24, iconButtonIconSize: 24, Label: ButtonTextLg },
  md: { horizontal: 24, vertical: 12, iconSize: 24, iconButtonIconSize: 24, Label: ButtonTextMd },
  sm: { horizontal: 24, vertical: 8, iconSize: 20, iconButtonIconSize: 24, Label: ButtonTextSm },
};
