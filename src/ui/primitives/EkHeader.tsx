import { type StyleProp, View, type ViewStyle } from 'react-native';
import { darken } from '@/common';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText } from '@/ui/text/EkText';

type EkHeaderProps = {
  mainText?: string;
  subText?: string;
  mode?: 'dark' | 'light';
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function EkHeader({
  mainText,
  subText,
  mode = 'dark',
  style,
  testID = TEST_IDS.EkDarkenedHeader_View_Ancestor,
}: EkHeaderProps) {
  const { primary, primaryBackground } = useZudTheme().colors;
  const look =
    mode === 'dark'
      ? { color: 'white', backgroundColor: darken(primary, 0.5) }
      : { color: primary, backgroundColor: primaryBackground };

  return (
    <View
      testID={testID}
      style={[
        { width: '100%', paddingHorizontal: '7%', paddingVertical: 10, backgroundColor: look.backgroundColor },
        style,
      ]}
    >
      <View testID={TEST_IDS.EkDarkenedHeader_View_TxtContainer} style={{ alignItems: 'flex-start', width: '100%' }}>
        {mainText ? (
          <EkText accessibilityRole="header" size={25} style={{ color: look.color, marginTop: 20 }}>
            {mainText}
          </EkText>
        ) : null}
        {subText ? (
          <EkText
            testID={TEST_IDS.EkDarkenedHeader_EkText_SubText}
            size={18}
            style={{ color: look.color, marginTop: mainText ? 10 : 20 }}
          >
            {subText}
          </EkText>
        ) : null}
      </View>
    </View>
  );
}
