import { Pressable, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText } from '@/ui';

interface NotYouProps {
  labelText: string;
  linkText: string;
  onPress: () => void;
  testID?: string;
}

/** A question, and the way out for those who say yes: "Not you? Change Account". */
export function NotYou({ labelText, linkText, onPress, testID = TEST_IDS.NotYou_View_SentenceContainer }: NotYouProps) {
  const { colors } = useZudTheme();

  return (
    <View testID={testID} style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginTop: 12 }}>
      <EkText testID={TEST_IDS.NotYou_EkText_ChangeAccount} size={14}>
        {labelText}
      </EkText>
      <Pressable
        testID={TEST_IDS.NotYou_TouchableOpacity}
        accessibilityRole="button"
        hitSlop={14}
        onPress={onPress}
        style={({ pressed }) => ({ marginLeft: 5, opacity: pressed ? 0.5 : 1 })}
      >
        <EkText.Bold testID={TEST_IDS.NotYou_EkTextBold_LinkText} size={14} style={{ color: colors.primary }}>
          {linkText}
        </EkText.Bold>
      </Pressable>
    </View>
  );
}
