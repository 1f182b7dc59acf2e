import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EBrandingImage, EConfigurableText } from '@/common';
import {
  EkAutoScaledImage,
  SignInContext,
  TEST_IDS,
  useConfigurableText,
  useZudTheme,
  useZudThemeContext,
} from '@/core';
import { AUTOFILL } from '@/features/sign-in/autofill';
import { PreNavHeader } from '@/features/sign-in/PreNavHeader';
import { SignInLayout } from '@/features/sign-in/SignInLayout';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { EkText, Icon, keepKeyboard, useGetDeviceType, ZudButtonWide, ZudTextInput } from '@/ui';
import { AdditionalLoginOptionButtons } from './AdditionalLoginOptionButtons';
import { formatLookupText } from './formatLookupText';
import { parseLookupText } from './parseLookupText';

/** Where signing in begins: who is it? */
export function EmailAndPhoneLookup() {
  const { loading, userBeforeAuth, failedLookUp, existsUserByPhoneNumber, findUserByEmail } = use(SignInContext);
  const [typed, setTyped] = useState<string>();
  const configurableText = useConfigurableText();

  const text = typed ?? failedLookUp ?? userBeforeAuth?.email ?? '';
  const kind = parseLookupText(text);

  const search = async () => {
    if (loading) return;
    if (kind === 'phone') await existsUserByPhoneNumber(text);
    if (kind === 'email') await findUserByEmail(text.trim());
  };

  return (
    <>
      <PreNavHeader />
      <SignInLayout support={<NeedAssistanceComponent />}>
        <SearchImage />
        {/* Elsewhere a touch dismisses the keyboard. Here that would move the button away from the finger. */}
        <View style={styles.column} onTouchStart={keepKeyboard}>
          <ZudTextInput
            {...AUTOFILL.email}
            testID={TEST_IDS.UserLookup_EmailOrPhoneInput}
            label="Email or phone"
            value={text}
            formatValue={formatLookupText}
            onChangeText={setTyped}
            handleInputSubmit={search}
            isError={Boolean(text) && !kind}
            iconLeft={{
              testID: TEST_IDS.EmailAndPhoneLookup_TextInputIcon_AccountBadge,
              name: 'account-circle',
              color: 'primary',
            }}
            iconRight={
              text
                ? {
                    testID: TEST_IDS.EmailAndPhoneLookup_TextInputIcon_ClearSearchField,
                    name: 'close',
                    color: 'info',
                    onPress: () => setTyped(''),
                    accessibilityLabel: 'Clear',
                  }
                : undefined
            }
          />
          <ErrorLine message={text && !kind ? 'Enter a valid email or 10 digit phone number' : undefined} />
          <ZudButtonWide
            label={configurableText(EConfigurableText.EmailSearchScreenButton, 'Get Started')}
            disabled={!kind || loading}
            loading={loading}
            onPress={search}
          />
          <AdditionalLoginOptionButtons loading={loading} />
        </View>
      </SignInLayout>
    </>
  );
}

function SearchImage() {
  const { uri } = useZudThemeContext().images[EBrandingImage.EmailSearchScreenImage];
  const { height } = useGetDeviceType();
  return uri ? (
    <EkAutoScaledImage
      testID={TEST_IDS.EmailAndPhoneLookup_EkAutoScaledImage_EmailSearchScreenBrandImage}
      source={{ uri }}
      // The rest of the page takes 500. Else low tablets would show the attendants' button only once it's scrolled.
      height={Math.min(225, Math.max(50, height - 500))}
      resizeMode="contain"
      style={styles.image}
    />
  ) : null;
}

/** Keeps its place while there is no error, so that the button below never moves away from a finger. */
function ErrorLine({ message }: { message?: string }) {
  const { colors } = useZudTheme();
  return (
    <View style={styles.error} accessibilityLiveRegion="polite">
      {message && (
        <>
          <Icon
            testID={TEST_IDS.EmailAndPhoneLookup_MaterialCommunityIcons_AlertBadge}
            name="alert-circle"
            size={14}
            iconColor={colors.error}
          />
          <EkText size={14} style={{ color: colors.errorText, flexShrink: 1 }}>
            {message}
          </EkText>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 400 },
  image: { maxWidth: '100%', marginBottom: 16 },
  error: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
});
