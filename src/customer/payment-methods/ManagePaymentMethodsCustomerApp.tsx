import { type RouteProp, useRoute } from '@react-navigation/native';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import type { ERootScreens } from '@/features/navigation/ERootScreens';
import type { RootParamList } from '@/features/navigation/RootParamList';
import { ManagePaymentMethodsGlobal } from '@/features/payment-methods/ManagePaymentMethodsGlobal';

export function ManagePaymentMethodsCustomerApp() {
  const { params } = useRoute<RouteProp<RootParamList, ERootScreens.UpdateCreditCard>>();
  const { accountApproach } = useAccountData();
  return <ManagePaymentMethodsGlobal accountApproach={accountApproach} paymentDetails={params?.paymentDetails} />;
}
