import { EEndpointType } from '@/common';
import { useApi } from '@/core';
import type { PaymentMethod } from './PaymentMethodsContext';

/** The saved cards of a customer. */
export interface UserPaymentInformation {
  paymentMethods: PaymentMethod[];
  defaultPaymentMethod: PaymentMethod | null;
}

/** Asks for the cards of whoever requests act for. */
export function useFetchPaymentMethods() {
  const { get } = useApi(EEndpointType.User, 'payment');
  return async () => {
    const answer = await get<UserPaymentInformation>('list-payment-methods');
    return { ...answer, paymentMethods: answer.paymentMethods ?? [] };
  };
}
