import { useNavigation, useRoute } from '@react-navigation/native';
import { TEST_IDS } from '@/core';
import { HeaderButton } from '@/ui';
import { EAttendantAppScreen } from './EAttendantAppScreen';
import { useAttendantAppNavigation } from './useAttendantNavigation';

export function BackButton() {
  const navigation = useNavigation();
  return (
    <HeaderButton
      testID={TEST_IDS.Navigation_IconButton_BackArrowHeaderLeft}
      icon="arrow-left"
      label="Back"
      onPress={() => navigation.goBack()}
    />
  );
}

/** Only for a code that stands among the past washes. Behind one that was just sold is the sale, which would sell it again. */
export function GateScanBackButton() {
  const { isFromHistory }: { isFromHistory?: boolean } = useRoute().params ?? {};
  return isFromHistory ? <BackButton /> : null;
}

/** Closes the screen in whose header it stands. */
export function CloseButton() {
  const navigation = useNavigation();
  return (
    <HeaderButton
      testID={TEST_IDS.Navigation_IconButton_CloseModalHeaderRight}
      icon="close"
      label="Close"
      onPress={() => navigation.goBack()}
    />
  );
}

/** Leaves everything that lies over the attendant app's home screen, and with the wizard all that it held. */
export function CloseToHomeButton() {
  const navigation = useAttendantAppNavigation();
  return (
    <HeaderButton
      testID={TEST_IDS.Navigation_IconButton_CloseModalHeaderRight}
      icon="close"
      label="Close"
      onPress={() => navigation.navigate(EAttendantAppScreen.Home)}
    />
  );
}

export function AttendantHomeButton() {
  const navigation = useAttendantAppNavigation();
  return (
    <HeaderButton
      testID={TEST_IDS.Navigation_IconButton_CloseModalHeaderRight}
      icon="home"
      label="Home"
      onPress={() => navigation.navigate(EAttendantAppScreen.Home)}
    />
  );
}

export function BackToAttendantHomeButton() {
  const navigation = useAttendantAppNavigation();
  return <HeaderButton icon="arrow-left" label="Back" onPress={() => navigation.navigate(EAttendantAppScreen.Home)} />;
}
