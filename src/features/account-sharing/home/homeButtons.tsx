import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core';
import { type ZudButtonProps, ZudButtonWide } from '@/ui';

interface HomeButtonProps {
  label: string;
  mode?: 'filled' | 'outlined';
  style?: StyleProp<ViewStyle>;
}

export function AsAddButton({
  goToLinkedAccountsWizard,
  ...button
}: HomeButtonProps & { disabled?: boolean; goToLinkedAccountsWizard: () => void }) {
  return (
    <HomeButton {...button} testID={TEST_IDS.AccountSharingWizardSteps_WideButton} onPress={goToLinkedAccountsWizard} />
  );
}

export function SignUpButton({ onSignupClick, ...button }: HomeButtonProps & { onSignupClick: () => void }) {
  return <HomeButton {...button} testID={TEST_IDS.SignupButton_WideButton} onPress={onSignupClick} />;
}

export function HomeButton({ mode = 'filled', style, ...button }: HomeButtonProps & ZudButtonProps) {
  return (
    <View style={[{ width: '100%', maxWidth: 280, alignSelf: 'center' }, style]}>
      <ZudButtonWide {...button} buttonType={mode} colorType="accent" />
    </View>
  );
}
