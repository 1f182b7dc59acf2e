import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';

export type ZudTextType = keyof typeof TEXT_SCALE;

export const BUTTON_SM_FONT_SIZE = 12;
export const BUTTON_MD_FONT_SIZE = 14;
export const BUTTON_LG_FONT_SIZE = 18;
export const BUTTON_XL_FONT_SIZE = 24;
export const BUTTON_XXL_FONT_SIZE = 32;
export const CAPTION_SM_FONT_SIZE = 12;

/** The size of a type of text on this device, in points. */
export function useZudFontSize(type: ZudTextType) {
  const { isTablet } = useGetDeviceType();
  const scale: TextSizes | undefined = TEXT_SCALE[type];
  if (!scale) {
    throw new Error('Invalid text type');
  }
  const [phone, tablet = phone] = scale;
  const [fontSize, lineHeight] = isTablet ? tablet : phone;
  return { fontSize, lineHeight };
}

/** Size and line height on phones, then on tablets where they differ. */
type TextSizes = [phone: [number, number], tablet?: [number, number]];

const TEXT_SCALE = {
  h6_old: [
    [12, 14],
    [14, 18],
  ],
  p_old: [
    [14, 16],
    [16, 20],
  ],
  h5_old: [
    [16, 18],
    [18, 22],
  ],
  h4_old: [
    [18, 20],
    [20, 24],
  ],
  h3_old: [
    [20, 22],
    [22, 26],
  ],
  h2_old: [
    [22, 24],
    [24, 28],
  ],
  h1_old: [
    [24, 26],
    [26, 30],
  ],
  title_old: [
    [24, 30],
    [32, 36],
  ],
  h6: [[14, 20]],
  h5: [[24, 32]],
  h4: [[32, 40]],
  h3: [[40, 48]],
  h2: [[56, 64]],
  h1: [[72, 80]],
  caption_xl: [[28, 40]],
  caption_lg: [[20, 28]],
  caption_md: [[14, 20]],
  caption_sm: [[CAPTION_SM_FONT_SIZE, 16]],
  body_xxxxl: [
    [56, 72],
    [64, 80],
  ],
  body_xxxl: [
    [40, 56],
    [56, 72],
  ],
  body_xxl: [
    [32, 48],
    [40, 56],
  ],
  body_xl: [
    [24, 32],
    [32, 48],
  ],
  body_lg: [
    [18, 28],
    [24, 32],
  ],
  body_md: [
    [16, 24],
    [18, 28],
  ],
  body_sm: [
    [14, 24],
    [16, 24],
  ],
  body_xsm: [
    [12, 20],
    [14, 20],
  ],
  body_xxsm: [
    [10, 16],
    [12, 16],
  ],
  button_xxl: [[BUTTON_XXL_FONT_SIZE, 32]],
  button_xl: [[BUTTON_XL_FONT_SIZE, 32]],
  button_lg: [[BUTTON_LG_FONT_SIZE, 24]],
  button_md: [[BUTTON_MD_FONT_SIZE, 24]],
  button_sm: [[BUTTON_SM_FONT_SIZE, 20]],
  nav_header: [[18, 28]],
} satisfies Record<string, TextSizes>;
