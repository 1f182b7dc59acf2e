import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useNavigateToUserSettingsCustomerApp } from '@/customer/routes/useNavigateToUserSettingsCustomerApp';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { OverDuePaymentScreen } from '@/features/blocked-accounts/OverDuePaymentScreen';
import { EGarageScreens } from '@/features/garage/EGarageScreens';

/** Leads the holder to where the failed payment can be made good: with the vehicle, or with the account. */
export function OverDuePaymentScreenCustomerApp() {
  const { isPrimaryAccountHolder, isChargePerVehicleMulti } = useAccountData();
  const { navToUserSettings } = useNavigateToUserSettingsCustomerApp();
  const navigation = useRootNavigation();

  const goToVehicle = () =>
    navigation.navigate(ERootScreens.GarageRoot, { screen: EGarageScreens.EditVehicle, params: undefined });

  return (
    <OverDuePaymentScreen
      isPrimaryAccountHolder={isPrimaryAccountHolder}
      navOnFailedPayment={isChargePerVehicleMulti ? goToVehicle : () => navToUserSettings()}
    />
  );
}
