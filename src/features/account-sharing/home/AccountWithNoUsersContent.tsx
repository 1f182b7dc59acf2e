import { Image, StyleSheet, View } from 'react-native';
import { EBrandingImage, EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useZudTheme, useZudThemeContext } from '@/core';
import { CANNOT_BE_SHARED } from '@/features/account-sharing/getSharingRules';
import { EkBanner, EkShowForTallPhone, EkText, EkTitle, EmptyViewPlaceholder, useGetDeviceType } from '@/ui';
import { AsAddButton, SignUpButton } from './homeButtons';

export interface AccountWithNoUsersContentProps {
  accountHasMembership: boolean;
  canBeShared: boolean;
  goToLinkedAccountsWizard: () => void;
  onSignupClick: () => void;
}

/** What there is to win by sharing the account. Without a membership there is nothing to share yet. */
export function AccountWithNoUsersContent({
  accountHasMembership,
  canBeShared,
  goToLinkedAccountsWizard,
  onSignupClick,
}: AccountWithNoUsersContentProps) {
  const { colors } = useZudTheme();
  const { images } = useZudThemeContext();
  const text = useConfigurableText();
  const { width, height } = useGetDeviceType();
  const body = text(EConfigurableText.LinkedAccountScreenNoLinkedBody);
  const uri = images[EBrandingImage.LinkedAccountsScreen].uri || images[EBrandingImage.Generic].uri;
  // Low windows would else have no room left for the texts and the button.
  const size = Math.min(width * 0.75, height * 0.3);

  if (!canBeShared) {
    return <EmptyViewPlaceholder brandImage="LinkedAccountsScreen" message={CANNOT_BE_SHARED} />;
  }

  return (
    <View style={styles.content}>
      <EkShowForTallPhone minWindowHeight={700}>
        <EkBanner />
      </EkShowForTallPhone>
      {!!uri && (
        <Image
          testID={TEST_IDS.AccountWithNoUsersContent_Image_Contain}
          source={{ uri }}
          resizeMode="contain"
          style={{ width: size, height: size }}
        />
      )}
      <View testID={TEST_IDS.AccountWithNoUsersContent_View_Ancestor} style={styles.texts}>
        {accountHasMembership ? (
          <>
            <EkTitle
              testID={TEST_IDS.AccountWithNoUsersContent_EkTitle_LinkedHeaderDyn}
              role="heading"
              style={[styles.text, { color: colors.primary }]}
            >
              {text(EConfigurableText.LinkedAccountScreenNoLinkedHeader, 'Wash together', body && 'mayBeEmpty')}
            </EkTitle>
            <EkText testID={TEST_IDS.AccountWithNoUsersContent_EkText_NoLinkedBodyDyn} size={16} style={styles.text}>
              {body}
            </EkText>
          </>
        ) : (
          <EkText testID={TEST_IDS.AccountWithNoUsersContent_EkText_NoPPUSub} size={16} style={styles.text}>
            {text(EConfigurableText.LinkedAccoutsPayPerUserNoSubcription, 'You need a plan to share your garage.')}
          </EkText>
        )}
      </View>
      {accountHasMembership ? (
        <AsAddButton label="Get started" goToLinkedAccountsWizard={goToLinkedAccountsWizard} />
      ) : (
        <SignUpButton
          label={text(EConfigurableText.LinkedSelectActivePlanPrompt, 'Choose a Plan')}
          onSignupClick={onSignupClick}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
  texts: { gap: 8 },
  text: { textAlign: 'center' },
});
