import type { ERemovePaymentMethodStatus } from '@/common';
import { initializeContext } from '@/core';

/** A saved card, as the payment provider keeps it. */
export interface PaymentMethod {
  id: string;
  /** In seconds since the epoch. */
  created?: number;
  card: {
    /** In small letters, such as "visa". */
    brand: string;
    last4: string;
    exp_month: number;
    exp_year: number;
  };
}

/** The cards of the customer on screen. Staff may charge only those that were saved a short while ago. */
export interface PaymentMethodsContextValue {
  /** The card to charge. */
  defaultPaymentMethod?: PaymentMethod;
  /** Those that may be charged, the default first. Missing where there is no card at all. */
  userPaymentMethods?: PaymentMethod[];
  // All cards, whether they may be charged or not.
  defaultPaymentMethodReadOnly?: PaymentMethod;
  userPaymentMethodsReadOnly?: PaymentMethod[];
  loadingUserPaymentInformation: boolean;
  isUpdatingPayment: boolean;
  refreshUserPaymentInformation: () => Promise<unknown>;

  // They show their own failures.
  changeDefaultPaymentMethod: (paymentMethodId: string, updateAllSubscriptions: boolean) => Promise<void>;
  updateSubscriptionPaymentMethod: (
    subscriptionId: string,
    paymentMethodId: string,
    showSuccess?: boolean,
  ) => Promise<void>;
  updatePaymentMethodBillingZip: (paymentMethodId: string, zipCode: string) => Promise<void>;
  removePaymentMethod: (paymentMethodId: string) => Promise<RemovePaymentMethodResult>;
  setPaymentMethodUpdatedAt?: (time: Date) => void;
}

export interface RemovePaymentMethodResult {
  status: ERemovePaymentMethodStatus;
  /** Why the card stays, for the customer. */
  message?: string;
}

export const [PaymentMethodsContext, usePaymentMethodsContext, PaymentMethodsContextProvider] =
  initializeContext<PaymentMethodsContextValue>('Payments');
