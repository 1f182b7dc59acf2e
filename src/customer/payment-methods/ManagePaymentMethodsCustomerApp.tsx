import { type RouteProp, useRoute } from '@react-navigation/native';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import type { ERootScreens } from '@/customer/routes/ERootScreens';
import type { RootParamList } from '@/customer/routes/RootParamList';
import { ManagePaymentMethodsGlobal } from '@/features/payment-methods/ManagePaymentMethodsGlobal';

export function ManagePaymentMethodsCustomerApp() {
  const { params } = useRoute<RouteProp<RootParamList, ERootScreens.UpdateCreditCard>>();
  const { accountApproach } = useAccountData();
  return <ManagePaymentMethodsGlobal accountApproach={accountApproach} paymentDetails={params?.paymentDetails} />;
}
