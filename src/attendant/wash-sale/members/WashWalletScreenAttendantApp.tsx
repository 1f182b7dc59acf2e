import { useGetAccountsOverview } from '@/attendant/acting-for/useGetAccountsOverview';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useGetVehicleMemberPillDataAttendantApp } from '@/attendant/wash-sale/useGetVehicleMemberPillDataAttendantApp';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { ESelectMode } from '@/features/garage/ESelectMode';
import { WashWalletRouter } from '@/features/wash-wallet/WashWalletRouter';
import { useChargePerVehicleAddPlanButtonAttendantApp } from './useChargePerVehicleAddPlanButtonAttendantApp';
import { useSelectWashWalletWashAttendantApp } from './useSelectWashWalletWashAttendantApp';
import { useWashWalletCardNavActionsAttedantApp } from './useWashWalletCardNavActionsAttedantApp';

interface WashWalletScreenProps {
  /** For a wash that isn't among them. */
  handleNavToGetNewWash: () => void;
}

/** The washes that the customer at the lane has yet to redeem. */
export function WashWalletScreenAttendantApp({ handleNavToGetNewWash }: WashWalletScreenProps) {
  const { currentGarageVehicle } = useVehicleContextAttendantApp();
  const { accounts } = useGetAccountsOverview();
  const { selectWashWalletWash } = useSelectWashWalletWashAttendantApp(handleNavToGetNewWash);
  const { getNewWash } = useWashWalletCardNavActionsAttedantApp(handleNavToGetNewWash);
  const { joinOrAdditionalJoinText, showJoinNowButton, goToSignup } = useChargePerVehicleAddPlanButtonAttendantApp();
  const openInWizard = useOpenInWizard();

  return (
    <WashWalletRouter
      selectWashWalletWash={selectWashWalletWash}
      onPressGetNewWash={getNewWash}
      joinButtonText={joinOrAdditionalJoinText || undefined}
      showJoinNowButton={showJoinNowButton}
      goToPlanSignup={goToSignup}
      selectedVehicle={currentGarageVehicle}
      membershipPillData={useGetVehicleMemberPillDataAttendantApp({ accounts, garageVehicle: currentGarageVehicle })}
      goToGarage={() =>
        openInWizard(EAttendantWizardScreens.Garage, {
          screen: EGarageScreens.Initial,
          params: { selectMode: ESelectMode.Wash },
        })
      }
    />
  );
}
