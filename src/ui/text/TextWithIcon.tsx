import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { EkText } from './EkText';

type TextWithIconProps = {
  text: string;
  iconName: string;
  iconSize?: number;
  iconColor?: string;
  fontSize?: number;
  textStyles?: StyleProp<TextStyle>;
  textContainerStyles?: StyleProp<ViewStyle>;
};

export function TextWithIcon({
  text,
  iconName,
  iconSize = 28,
  iconColor,
  fontSize = 16,
  textStyles,
  textContainerStyles,
}: TextWithIconProps) {
  const { colors } = useZudTheme();
  return (
    <View
      testID={TEST_IDS.TextWithIcon_View}
      style={[textContainerStyles, { flexDirection: 'row', alignItems: 'center', flexGrow: 1 }]}
    >
      <Icon
        testID={TEST_IDS.TextWithIcon_Icon}
        name={iconName}
        size={iconSize}
        iconColor={iconColor ?? colors.primaryLight2}
      />
      <EkText.Medium
        testID={TEST_IDS.TextWithIcon_EkTextMedium}
        style={[{ flex: 1, marginLeft: 8, fontSize }, textStyles]}
      >
        {text}
      </EkText.Medium>
    </View>
  );
}
