import { type RouteProp, useRoute } from '@react-navigation/native';
import { use } from 'react';
import { calculateTieredAmount, EPopupTrigger } from '@/common';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountUserManager } from '@/customer/memberships/AccountUserManagerContext';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { useMemberPriceCustomerApp } from '@/customer/plans/useMemberPriceCustomerApp';
import { PopupContext } from '@/customer/popups/PopupContext';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import type { AccountSharingParamList } from '@/features/account-sharing/AccountSharingParamList';
import { AccountSharingCheckoutGlobal } from '@/features/account-sharing/checkout/AccountSharingCheckoutGlobal';
import { useAccountSharingInvoiceGlobal } from '@/features/account-sharing/checkout/useAccountSharingInvoiceGlobal';
import { EBillingStatus } from '@/features/accounts/EBillingStatus';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useGetPaymentDetailsForRecurringPayments } from '@/features/payment-methods/useGetPaymentDetailsForRecurringPayments';
import { useCloseWizard } from '@/ui';
import { useAccountSharingCustomerApp } from './useAccountSharingCustomerApp';

export function AccountSharingCheckoutCustomerApp() {
  const { linkedAccountsToAdd } = useRoute<RouteProp<AccountSharingParamList, 'LinkedAccountPayment'>>().params;
  const { isChargePerUser, selectedSubscription } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  const { accountUsers, successModalTextBody } = useAccountSharingCustomerApp();
  const { memberPrice, loading, refresh } = useMemberPriceCustomerApp();
  const { billingStatus } = useMemberContext();
  const { addUsers } = useAccountUserManager();
  const { trigger } = use(PopupContext);
  const navigation = useRootNavigation();
  const closeWizard = useCloseWizard();
  const invoice = useAccountSharingInvoiceGlobal({
    linkedAccountsToAdd,
    selectedSubscription,
    selectedVehicle,
    memberPrice,
  });
  const paymentDetails = useGetPaymentDetailsForRecurringPayments({
    selectedPrice: memberPrice,
    invoice: invoice.preview.invoice,
    unitAmount: memberPrice && calculateTieredAmount(memberPrice, accountUsers.length + linkedAccountsToAdd.length),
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
      handleAddUsers={addUsers}
      onComplete={() => trigger(EPopupTrigger.AddLinkedAccount)}
      goToUpdateCard={() => navigation.navigate(ERootScreens.UpdateCreditCard, { paymentDetails })}
      closeWizard={closeWizard}
      successModalTextBody={successModalTextBody}
    />
  );
}
