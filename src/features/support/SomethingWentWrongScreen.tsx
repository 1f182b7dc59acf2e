import { use } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { EBrandingImage } from '@/common';
import { EkAutoScaledImage, TEST_IDS, useZudThemeContext } from '@/core';
import { EkBackButton, EkText, ZudButton } from '@/ui';
import { NeedAssistanceComponent } from './NeedAssistanceComponent';

interface SomethingWentWrongScreenProps {
  retry?: () => unknown;
  goBack?: () => void;
  retryText?: string;
  customText?: string;
  testID?: string;
}

/** Stands in place of a screen whose data could not be loaded, and always offers a way to support. */
export function SomethingWentWrongScreen({
  retry,
  goBack,
  retryText = 'Try again',
  customText = 'Please check your connection and try again. If you continue experiencing issues, please contact us.',
  testID,
}: SomethingWentWrongScreenProps) {
  // Without a header above it, it reaches up to the status bar.
  const top = use(SafeAreaInsetsContext)?.top ?? 0;
  const { uri } = useZudThemeContext().images[EBrandingImage.Error];

  return (
    <View testID={testID} style={styles.screen}>
      {goBack && (
        <EkBackButton
          testID={TEST_IDS.SomethingWentWrongScreen_EkBackButton}
          backAction={goBack}
          topOffset={Math.max(top, 25)}
        />
      )}
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.column}>
        {!!uri && <EkAutoScaledImage source={{ uri }} width={128} style={styles.image} />}
        <EkText.Bold testID={TEST_IDS.SomethingWentWrongScreen_EkTextBold} role="heading" size={26} style={styles.text}>
          Something went wrong
        </EkText.Bold>
        <EkText testID={TEST_IDS.SomethingWentWrongScreen_EkText} size={16} style={styles.text}>
          {customText}
        </EkText>
        {retry && (
          <View style={styles.retry}>
            <ZudButton
              testID={TEST_IDS.SomethingWentWrongScreen_EkButton}
              buttonType="filled"
              colorType="accent"
              size="sm"
              fullWidth
              label={retryText}
              onPress={retry}
            />
          </View>
        )}
        <View style={styles.assistance}>
          <NeedAssistanceComponent />
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  column: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: '10%' },
  image: { alignSelf: 'center', marginBottom: 16 },
  text: { textAlign: 'center', marginVertical: 10 },
  retry: { width: '100%', maxWidth: 400, alignSelf: 'center', marginTop: 10 },
  assistance: { marginTop: 20 },
});
