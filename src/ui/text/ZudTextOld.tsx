import { Text, type TextProps } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { mergeStyles } from '@/ui/layout/mergeStyles';
import { getThemeFont } from './useTextStyles';

/** Text that takes only its family from the theme. */
export function ZudTextOld({ style, ...props }: TextProps) {
  const { fonts } = useZudTheme();
  const { fontFamily } = fonts[getThemeFont(mergeStyles(style).fontWeight)];
  return <Text testID={TEST_IDS.ZudText_Text} {...props} style={[{ fontFamily }, style]} />;
}
