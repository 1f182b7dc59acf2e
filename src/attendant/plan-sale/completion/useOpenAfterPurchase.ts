import type { AttendantWizardParamList } from '@/attendant/navigation/AttendantWizardParamList';
import { EAttendantWizardScreens } from '@/attendant/navigation/EAttendantWizardScreens';
import { useRestartWizard } from '@/attendant/navigation/useRestartWizard';
import { isInteriorSession } from '@/attendant/sessions/sessionKinds';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';

const { Home, InteriorHome } = EAttendantWizardScreens;

/** What follows a purchase lies right above the home screen of the car: nobody goes back to a checkout that is done. */
export function useOpenAfterPurchase() {
  const { selectedTunnelSession } = useTunnelSessionsContext();
  const { wizardLocation } = useGetWashContext();
  const restartWizard = useRestartWizard();
  const isInterior = isInteriorSession(selectedTunnelSession) && !!wizardLocation?.offers_interior_services;
  const home: typeof Home | typeof InteriorHome = isInterior ? InteriorHome : Home;

  return {
    home,
    openAfterPurchase: <Screen extends EAttendantWizardScreens>(
      screen: Screen,
      params: AttendantWizardParamList[Screen],
    ) => restartWizard(screen, params, home),
  };
}
