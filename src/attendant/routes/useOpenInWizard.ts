import type { AttendantWizardParamList } from './AttendantWizardParamList';
import { EAttendantAppScreen } from './EAttendantAppScreen';
import type { EAttendantWizardScreens } from './EAttendantWizardScreens';
import { useAttendantAppNavigation } from './useAttendantNavigation';

/** Opens a screen of the wizard, from any screen of the attendant app. */
export function useOpenInWizard() {
  const navigation = useAttendantAppNavigation();

  return <Screen extends EAttendantWizardScreens>(
    screen: Screen,
    ...[params]: undefined extends AttendantWizardParamList[Screen]
      ? [params?: AttendantWizardParamList[Screen]]
      : [params: AttendantWizardParamList[Screen]]
  ) => navigation.navigate(EAttendantAppScreen.AttendantWizard, { screen, params } as never);
}
