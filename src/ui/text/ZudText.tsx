import type { ZudTextType } from './useZudFontSize';
import { ZudTextBase, type ZudTextProps } from './ZudTextBase';

export const H1 = textOfType('h1');
export const H2 = textOfType('h2');
export const H3 = textOfType('h3');
export const H4 = textOfType('h4');
export const H5 = textOfType('h5');
export const H6 = textOfType('h6');
export const H1_Old = textOfType('h1_old');
export const CaptionXl = textOfType('caption_xl');
export const CaptionLg = textOfType('caption_lg');
export const CaptionMd = textOfType('caption_md');
export const CaptionSm = textOfType('caption_sm');
export const BodyXxxxl = textOfType('body_xxxxl');
export const BodyXxxl = textOfType('body_xxxl');
export const BodyXxl = textOfType('body_xxl');
export const BodyXl = textOfType('body_xl');
export const BodyLg = textOfType('body_lg');
export const BodyMd = textOfType('body_md');
export const BodySm = textOfType('body_sm');
export const BodyXsm = textOfType('body_xsm');
export const BodyXxsm = textOfType('body_xxsm');
export const ButtonTextXXl = textOfType('button_xxl');
export const ButtonTextXl = textOfType('button_xl');
export const ButtonTextLg = textOfType('button_lg');
export const ButtonTextMd = textOfType('button_md');
export const ButtonTextSm = textOfType('button_sm');
export const NavHeader = textOfType('nav_header');

/** The app's texts, a component for each step of the text scale. */
export const ZudText = {
  Title_Old: textOfType('title_old'),
  P_Old: textOfType('p_old'),
  H5_Old: textOfType('h5_old'),
  H4_Old: textOfType('h4_old'),
  H3_Old: textOfType('h3_old'),
  H2_Old: textOfType('h2_old'),
  H1_Old,
  H1,
  H2,
  H3,
  H4,
  H5,
  H6,
  CaptionXl,
  CaptionLg,
  CaptionMd,
  CaptionSm,
  BodyXxxxl,
  BodyXxxl,
  BodyXxl,
  BodyXl,
  BodyLg,
  BodyMd,
  BodySm,
  BodyXsm,
  BodyXxsm,
  ButtonTextXXl,
  ButtonTextXl,
  ButtonTextLg,
  ButtonTextMd,
  ButtonTextSm,
  NavHeader,
};

function textOfType(type: ZudTextType) {
  return ({ fontSize = type, ...props }: ZudTextProps) => <ZudTextBase fontSize={fontSize} {...props} />;
}
