import { CommonActions } from '@react-navigation/native';
import type { AttendantWizardParamList } from '@/attendant/routes/AttendantWizardParamList';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { isInteriorSession } from '@/attendant/sessions/sessionKinds';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';

const { Home, InteriorHome } = EAttendantWizardScreens;

/**
 * What follows a purchase lies right above the home screen of the car: nobody goes back to a checkout that is done. The sale
 * to its customer goes on, other than with `useRestartWizard`.
 */
export function useOpenAfterPurchase() {
  const { selectedTunnelSession } = useTunnelSessionsContext();
  const { wizardLocation } = useGetWashContext();
  const navigation = useAttendantWizardNavigation();
  const isInterior = isInteriorSession(selectedTunnelSession) && !!wizardLocation?.offers_interior_services;
  const home: typeof Home | typeof InteriorHome = isInterior ? InteriorHome : Home;

  return {
    home,
    openAfterPurchase: <Screen extends EAttendantWizardScreens>(
      name: Screen,
      params?: AttendantWizardParamList[Screen],
    ) =>
      navigation.dispatch(({ routes, ...state }) => {
        const upToHome = routes.slice(0, routes.findIndex(route => route.name === home) + 1);
        const open = [...(upToHome.length ? upToHome : [{ name: home }]), { name, params }];
        return CommonActions.reset({ ...state, routes: open, index: open.length - 1 });
      }),
  };
}
