import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { lighten } from '@/common';
import { TEST_IDS, useZudTheme, type ZudColorKey } from '@/core';
import { getColor } from '@/ui/layout/getColor';
import type { ZudTextType } from './useZudFontSize';
import { useZudFontStyle, type ZudFontWeight } from './useZudFontStyle';

/** How far disabled texts and buttons are moved toward white. */
export const LIGHTEN_DISABLED_VALUE = 0.5;

export type ZudTextProps = Omit<TextProps, 'style'> & {
  fontSize?: ZudTextType;
  fontWeight?: ZudFontWeight;
  color?: ZudColorKey;
  align?: 'left' | 'center' | 'right';
  lineHeight?: number;
  textTransform?: TextStyle['textTransform'];
  /** For margins and the like: font, size, colour and alignment have props of their own, which win. */
  style?: StyleProp<TextStyle>;
};

export function ZudTextBase({
  fontSize = 'p_old',
  fontWeight = 'normal',
  color = 'primary',
  align = 'left',
  lineHeight,
  textTransform,
  disabled,
  style,
  ...props
}: ZudTextProps) {
  const font = useZudFontStyle(fontWeight, fontSize);
  const themeColor = getColor(useZudTheme().colors, color === 'error' ? 'errorText' : color);

  return (
    <Text
      testID={TEST_IDS.ZudTextBase_Text_Children}
      {...props}
      style={[
        style,
        font,
        {
          color: disabled && themeColor ? lighten(themeColor, LIGHTEN_DISABLED_VALUE) : themeColor,
          textAlign: align,
          lineHeight: lineHeight ?? font.lineHeight,
          textTransform,
        },
      ]}
    />
  );
}
