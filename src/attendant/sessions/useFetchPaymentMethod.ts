import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { useSubscriptionPaymentMethod } from '@/features/payment-methods/useSubscriptionPaymentMethod';

/** The card that pays for the membership of the customer who is served. Others are asked for one at the sale. */
export function useFetchPaymentMethod(isMember: boolean) {
  const { currentVehicle } = useVehicleContextAttendantApp();
  const { loadingUserPaymentInformation, refreshUserPaymentInformation } = usePaymentMethodsContext();
  const card = useSubscriptionPaymentMethod(currentVehicle?.subscription);

  return {
    subscriptionPaymentMethod: isMember ? card : undefined,
    loadingDefaultPaymentMethod: isMember && loadingUserPaymentInformation,
    retryDefaultPaymentMethod: () => refreshUserPaymentInformation({ setLoading: false }),
  };
}
