import { useGetVehicleMemberPillDataCustomer } from '@/customer/garage/useGetVehicleMemberPillDataCustomer';
import { useChargePerVehicleAddPlanButtonCustomerApp } from '@/customer/plans/useChargePerVehicleAddPlanButtonCustomerApp';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useSelectWashWalletWashCustomerApp } from '@/customer/wash-wizard/useSelectWashWalletWashCustomerApp';
import { useWashWalletCardNavActionsCustomerApp } from '@/customer/wash-wizard/useWashWalletCardNavActionsCustomerApp';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { ESelectMode } from '@/features/garage/ESelectMode';
import { useGarageContext } from '@/features/garage/GarageContext';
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
