import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { darken } from '@/common';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText, Icon } from '@/ui';

interface SurveyPopupHeaderProps {
  text?: string | null;
  subText?: string | null;
  onClose: () => void;
}

export function SurveyPopupHeader({ text, subText, onClose }: SurveyPopupHeaderProps) {
  const { colors } = useZudTheme();
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.band, { paddingTop: top + 8, backgroundColor: darken(colors.primary, 0.5) }]}>
      <Icon
        testID={TEST_IDS.SurveyPopupHeader_EkIconButton}
        name="close"
        size={25}
        iconColor="white"
        accessibilityLabel="Close"
        onPress={onClose}
        style={styles.close}
      />
      {text && (
        <EkText.Bold
          testID={TEST_IDS.SurveyPopupHeader_EkTextBold_Text}
          accessibilityRole="header"
          size={25}
          style={styles.text}
        >
          {text}
        </EkText.Bold>
      )}
      {subText && (
        <EkText testID={TEST_IDS.SurveyPopupHeader_EkTextBold_SubText} size={18} style={styles.text}>
          {subText}
        </EkText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { gap: 8, paddingHorizontal: 16, paddingBottom: 20 },
  close: { alignSelf: 'flex-end', padding: 8 },
  text: { color: 'white', textAlign: 'center' },
});
