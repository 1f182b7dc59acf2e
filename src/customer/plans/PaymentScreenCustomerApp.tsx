import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useUserContext } from '@/customer/user/UserContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { PaymentScreen, type PaymentScreenProps } from '@/features/plans/checkout/PaymentScreen';
import { useMemberPriceCustomerApp } from './useMemberPriceCustomerApp';

type OwnProps =
  'currentUser' | 'accountContext' | 'existingSubscriptionData' | 'vehicleId' | 'goToUpdateCard' | 'tunnelSessionId';

/** The checkout of a membership for the customer's selected vehicle. */
export function PaymentScreenCustomerApp(props: Omit<PaymentScreenProps, OwnProps>) {
  const { navigate } = useRootNavigation();
  const { currentMobileUser } = useUserContext();
  const { accountContext } = useAccountsContext();
  const { selectedSubscription } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  const { memberPrice } = useMemberPriceCustomerApp();

  return (
    <PaymentScreen
      {...props}
      currentUser={currentMobileUser}
      accountContext={accountContext}
      existingSubscriptionData={
        selectedSubscription && memberPrice
          ? { subscription: selectedSubscription, currentPrice: memberPrice }
          : undefined
      }
      vehicleId={selectedVehicle?.id}
      goToUpdateCard={paymentDetails => navigate(ERootScreens.UpdateCreditCard, { paymentDetails })}
    />
  );
}
