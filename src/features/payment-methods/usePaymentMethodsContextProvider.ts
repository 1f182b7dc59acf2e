import { useMemo } from 'react';
import type { PaymentMethodsContextValue } from './PaymentMethodsContext';
import { selectPaymentMethods } from './selectPaymentMethods';
import { useMinutesToUseSavedPaymentMethod } from './useMinutesToUseSavedPaymentMethod';
import { usePaymentMethodsApi } from './usePaymentMethodsApi';

export function usePaymentMethodsContextProvider(
  customerId: string | null | undefined,
  refreshAccounts: () => Promise<unknown>,
  setPaymentMethodUpdatedAt?: (time: Date) => void,
): PaymentMethodsContextValue {
  const { userPaymentInformation, ...operations } = usePaymentMethodsApi(
    customerId,
    refreshAccounts,
    setPaymentMethodUpdatedAt,
  );
  const minutes = useMinutesToUseSavedPaymentMethod();
  // A card whose time runs out stays until the next load, so that none vanishes in the middle of a checkout.
  const selected = useMemo(
    () => selectPaymentMethods(userPaymentInformation, minutes),
    [userPaymentInformation, minutes],
  );

  return { ...operations, ...selected, setPaymentMethodUpdatedAt };
}
