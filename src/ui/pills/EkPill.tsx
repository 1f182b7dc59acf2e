import type { PropsWithChildren } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { getReadableTextColor } from '@/common';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText } from '@/ui/text/EkText';

type EkPillProps = PropsWithChildren<{
  backgroundColor?: string;
  rounded?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
  textTestID?: string;
}>;

export function EkPill({
  children,
  backgroundColor,
  rounded = false,
  style,
  textStyle,
  testID = TEST_IDS.Pill_View_Ancestor,
  textTestID = TEST_IDS.Pill_EkText_Children,
}: EkPillProps) {
  const { colors } = useZudTheme();
  const fill = backgroundColor ?? colors.primary;
  return (
    <View testID={testID} style={[{ borderRadius: rounded ? 50 : 3, backgroundColor: fill }, style]}>
      <EkText
        testID={textTestID}
        style={[
          { fontSize: 9, color: getReadableTextColor(fill), paddingVertical: 3, paddingHorizontal: 6, marginTop: 1 },
          textStyle,
        ]}
      >
        {children}
      </EkText>
    </View>
  );
}
