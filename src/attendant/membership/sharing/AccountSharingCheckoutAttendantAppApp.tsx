import { type RouteProp, useRoute } from '@react-navigation/native';
import { useAccountDataUnsafeIfNoContextAttendantApp } from '@/attendant/acting-for/accountData';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { forServedCustomer } from '@/attendant/membership/forServedCustomer';
import { useMemberPriceAttendantApp } from '@/attendant/plan-sale/useMemberPriceAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import type { AccountSharingParamList } from '@/features/account-sharing/AccountSharingParamList';
import { AccountSharingCheckoutGlobal } from '@/features/account-sharing/checkout/AccountSharingCheckoutGlobal';
import { useAccountSharingInvoiceGlobal } from '@/features/account-sharing/checkout/useAccountSharingInvoiceGlobal';
import { EBillingStatus } from '@/features/accounts/EBillingStatus';
import { useAccountSharingAttendantApp } from './useAccountSharingAttendantApp';
import { useAddUserAttendantApp } from './useAddUserAttendantApp';

export const AccountSharingCheckoutAttendantAppApp = forServedCustomer(Checkout);

function Checkout() {
  const { linkedAccountsToAdd } = useRoute<RouteProp<AccountSharingParamList, 'LinkedAccountPayment'>>().params;
  const { isChargePerUser, selectedSubscription, billingStatus } = useAccountDataUnsafeIfNoContextAttendantApp();
  const { currentVehicle } = useVehicleContextAttendantApp();
  const { accountUsers, successModalTextBody } = useAccountSharingAttendantApp();
  const { memberPrice, loading, refresh } = useMemberPriceAttendantApp();
  const navigation = useAttendantWizardNavigation();
  const invoice = useAccountSharingInvoiceGlobal({
    linkedAccountsToAdd,
    selectedSubscription,
    selectedVehicle: currentVehicle && { id: currentVehicle.vehicleId },
    memberPrice,
  });

  return (
    <AccountSharingCheckoutGlobal
      {...invoice}
      linkedAccountsToAdd={linkedAccountsToAdd}
      accountUsers={accountUsers}
      memberPrice={memberPrice}
      loadingProducts={loading}
      refreshProductPrices={refresh}
      isChargePerUser={isChargePerUser}
      isOverDue={billingStatus === EBillingStatus.Overdue}
      handleAddUsers={useAddUserAttendantApp()}
      goToUpdateCard={() => navigation.navigate(EAttendantWizardScreens.ManagePaymentMethods)}
      cancel={navigation.goBack}
      // The list below would bill the same people again.
      closeWizard={() => navigation.navigate(EAttendantWizardScreens.AccountSharingHome)}
      successModalTextBody={successModalTextBody}
    />
  );
}
