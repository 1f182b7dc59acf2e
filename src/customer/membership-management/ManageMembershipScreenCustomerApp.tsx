import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { TEST_IDS, useOnChange } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { SelectedAccountBarCustomerApp } from '@/customer/accounts/SelectedAccountBarCustomerApp';
import { ManageMembershipScreenGlobal } from '@/features/membership-management/options/ManageMembershipScreenGlobal';
import { useManageMembershipOptionsCustomerApp } from './useManageMembershipOptionsCustomerApp';

type ManageMembershipParams = { showSupportMenu?: boolean } | undefined;

export function ManageMembershipScreenCustomerApp() {
  const { manageMembershipOptions, SupportMenu, showSupportMenu } = useManageMembershipOptionsCustomerApp();
  const { isChargePerVehicleMulti } = useAccountData();
  const { params } = useRoute<RouteProp<Record<string, ManageMembershipParams>>>();
  const navigation = useNavigation();

  // Whoever can't cancel a plan in the app is sent here to talk about it.
  useOnChange(() => {
    if (!params?.showSupportMenu) return;
    showSupportMenu();
    navigation.setParams({ showSupportMenu: false });
  }, [params?.showSupportMenu]);

  return (
    <ManageMembershipScreenGlobal
      renderSelectedAccountBar={() => (
        <SelectedAccountBarCustomerApp
          testID={TEST_IDS.ManageMembershipScreen_SelectedAccountBar}
          showSelectedVehicle={isChargePerVehicleMulti}
        />
      )}
      manageMembershipOptions={manageMembershipOptions}
      renderSupportMenu={() => <SupportMenu />}
    />
  );
}
