import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantAppNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useShowAutomatedVehicleDetection } from '@/attendant/sessions/useShowAutomatedVehicleDetection';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useWashCompleteGlobal } from '@/features/wash-codes/useWashCompleteGlobal';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';

/** After a wash the next car is chosen, or the staff are back at their home screen. */
export function useWashCompleteAttendantApp(goesToAttendantHome = false) {
  const { setInitialPromoCode } = useGetWashContext();
  const { getWashWalletBalance } = useWashWalletContext();
  const hasBoards = useShowAutomatedVehicleDetection();
  const navigation = useAttendantAppNavigation();
  const openInWizard = useOpenInWizard();

  const leave = async () => {
    setInitialPromoCode(undefined);
    navigation.navigate(EAttendantAppScreen.Home);
    if (!goesToAttendantHome) {
      const { AutomatedVehicleDetection, Home } = EAttendantWizardScreens;
      openInWizard(hasBoards ? AutomatedVehicleDetection : Home);
    }
    // It never fails.
    await getWashWalletBalance();
  };

  return useWashCompleteGlobal({
    loading: false,
    handleNavOnClose: leave,
    handleOnWashComplete() {
      leave();
    },
  });
}
