import { useServed } from '@/attendant/acting-for/ServedContext';
import type { AttendantWizardParamList } from '@/attendant/routes/AttendantWizardParamList';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantAppNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useShowAutomatedVehicleDetection } from './useShowAutomatedVehicleDetection';

const { AutomatedVehicleDetection, Home } = EAttendantWizardScreens;

/** Opens a screen of the wizard with only the start of the next sale below: nobody goes back into one that is done. */
export function useRestartWizard() {
  const { served } = useServed();
  const hasCameras = useShowAutomatedVehicleDetection();
  const navigation = useAttendantAppNavigation();
  const start = hasCameras && served.sessionId ? AutomatedVehicleDetection : Home;

  return <Screen extends EAttendantWizardScreens>(
    screen: Screen,
    params: AttendantWizardParamList[Screen],
    below: EAttendantWizardScreens = start,
  ) => {
    const routes = [...(screen === below ? [] : [{ name: below }]), { name: screen, params }];
    navigation.navigate(EAttendantAppScreen.AttendantWizard, { state: { routes, index: routes.length - 1 } });
  };
}
