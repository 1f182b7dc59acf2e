import type { ERemovePaymentMethodStatus } from '@/common';
import { initializeContext } from '@/core';

/** A saved card, as the payment provider keeps it, or another way to pay. */
export interface PaymentMethod {
  id: string;
  /** In seconds since the epoch. */
  created?: number;
  card?: {
    /** In small letters, such as "visa". */
    brand?: string | null;
    last4: string;
    exp_month: number;
    exp_year: number;
  } | null;
  billing_details?: { address?: { postal_code?: string | null } | null } | null;
}

/** The cards of the customer on screen. Staff may charge only those that were saved a short while ago. */
export interface PaymentMethodsContextValue {
  /** The card to charge. */
  defaultPaymentMethod?: PaymentMethod;
  /** The cards that may be charged, the default first. Missing where there is no card at all. */
  userPaymentMethods?: PaymentMethod[];
  // All cards, whether they may be charged or not.
  defaultPaymentMethodReadOnly?: PaymentMethod;
  userPaymentMethodsReadOnly?: PaymentMethod[];
  loadingUserPaymentInformation: boolean;
  /** The cards could not be loaded. Those loaded earlier stay. */
  isError: boolean;
  isUpdatingPayment: boolean;
  refreshUserPaymentInformation: (options?: { setLoading?: boolean }) => Promise<unknown>;

  // The following show their own failures, and tell whether the change was made.
  changeDefaultPaymentMethod: (paymentMethodId: string, updateAllSubscriptions: boolean) => Promise<boolean>;
  updateSubscriptionPaymentMethod: (
    subscriptionId: string,
    paymentMethodId: string,
    showSuccess?: boolean,
  ) => Promise<boolean>;
  updatePaymentMethodBillingZip: (paymentMethodId: string, zipCode: string) => Promise<boolean>;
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
