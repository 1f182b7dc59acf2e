import { useGetVehicleMemberPillDataCustomer } from '@/customer/garage/useGetVehicleMemberPillDataCustomer';
import { useChargePerVehicleAddPlanButtonCustomerApp } from '@/customer/plans/useChargePerVehicleAddPlanButtonCustomerApp';
import { useSelectWashWalletWashCustomerApp } from '@/customer/wash-wallet/useSelectWashWalletWashCustomerApp';
import { useWashWalletCardNavActionsCustomerApp } from '@/customer/wash-wizard/useWashWalletCardNavActionsCustomerApp';
import { useGarageContext } from '@/features/garage/GarageContext';
import { EGarageScreens } from '@/features/navigation/EGarageScreens';
import { ERootScreens } from '@/features/navigation/ERootScreens';
import { ESelectMode } from '@/features/navigation/ESelectMode';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';
import { WashWalletRouter } from '@/features/wash-wallet/WashWalletRouter';

/** The washes that the customer has yet to redeem. */
export function WashWalletScreenCustomerApp() {
  const { selectedVehicle } = useGarageContext();
  const { selectWashWalletWash } = useSelectWashWalletWashCustomerApp(false);
  const { getNewWash } = useWashWalletCardNavActionsCustomerApp();
  const { joinOrAdditionalJoinText, showJoinNowButton, goToSignup } = useChargePerVehicleAddPlanButtonCustomerApp();
  const navigation = useRootNavigation();

  return (
    <WashWalletRouter
      selectWashWalletWash={selectWashWalletWash}
      onPressGetNewWash={getNewWash}
      joinButtonText={joinOrAdditionalJoinText || undefined}
      showJoinNowButton={showJoinNowButton}
      goToPlanSignup={goToSignup}
      selectedVehicle={selectedVehicle}
      membershipPillData={useGetVehicleMemberPillDataCustomer(selectedVehicle)}
      goToGarage={() =>
        navigation.navigate(ERootScreens.GarageRoot, {
          screen: EGarageScreens.Initial,
          params: { selectMode: ESelectMode.GoBack },
        })
      }
    />
  );
}
