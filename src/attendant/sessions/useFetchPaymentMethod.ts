import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { useSubscriptionPaymentMethod } from '@/features/payment-methods/useSubscriptionPaymentMethod';

/** The card that pays for the membership of the customer who is served. Others are asked for one at the sale. */
export function useFetchPaymentMethod(isMember: boolean) {
  const { loading } = useUserContextAttendantApp();
  const { currentVehicle } = useVehicleContextAttendantApp();
  const { loadingUserPaymentInformation, refreshUserPaymentInformation } = usePaymentMethodsContext();
  const card = useSubscriptionPaymentMethod(currentVehicle?.subscription);

  return {
    subscriptionPaymentMethod: isMember ? card : undefined,
    loadingDefaultPaymentMethod: isMember && (loading || loadingUserPaymentInformation),
    retryDefaultPaymentMethod: () => refreshUserPaymentInformation({ setLoading: false }),
  };
}
