import { useNavigation } from '@react-navigation/native';
import { TEST_IDS, useImpersonationModeHelpers } from '@/core';
import { WizardHeaderIcon } from './WizardHeaderIcon';

/** The way out of the first step, for staff who serve a guest. Customers close the wizard. */
export function WizardHeaderLeft() {
  const { isGuestMode } = useImpersonationModeHelpers();
  const navigation = useNavigation();
  return (
    isGuestMode && (
      <WizardHeaderIcon
        testID={TEST_IDS.WashWizardNavigator_IconButton_ArrowLeft}
        name="arrow-left"
        accessibilityLabel="Go back"
        onPress={navigation.goBack}
      />
    )
  );
}
