import { calculateIsPastDue, EStripeSubscriptionStatus } from '@/common';
import { type AccountContextRecord, ConnectionError, type StripeSubscription, sendOnce, useErrorHandler } from '@/core';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { goOn } from '@/features/checkout/paying/goOn';
import { findSubscription } from '@/features/memberships/heldPlan';
import { payOnce, useIsPayingInvoice } from './overduePayments';

interface PayOpenInvoiceInput {
  selectedSubscription: StripeSubscription | null | undefined;
  /** The account is loaded again after a payment. */
  isChargePerVehicleMulti: boolean;
  /** Answers the account as the server has it now. */
  refreshContext: () => Promise<AccountContextRecord | undefined>;
  /** Shows the membership as it was paid. */
  updateContext: (changes: { subscription: StripeSubscription }) => unknown;
  onInvoicePaid?: () => unknown;
  /** The payment was answered with a no. Without an answer it may have been made. */
  onRefused?: () => unknown;
}

/** Pays what is overdue on a membership with its card. */
export function usePayOpenInvoiceGlobal({
  selectedSubscription,
  isChargePerVehicleMulti,
  refreshContext,
  updateContext,
  onInvoicePaid,
  onRefused,
}: PayOpenInvoiceInput) {
  const { payOpenSubscriptionInvoice } = useInvoiceEndpoints();
  const handleError = useErrorHandler();
  const isPayingInvoice = useIsPayingInvoice(selectedSubscription?.id);

  const findPaid = async (subscriptionId: string) => {
    const account = await refreshContext();
    const status = account && findSubscription(account, subscriptionId)?.status;
    return status === EStripeSubscriptionStatus.Active && status;
  };

  const pay = (subscriptionId: string) =>
    sendOnce(`pay ${subscriptionId}`, {
      async send() {
        const subscription = await payOpenSubscriptionInvoice(subscriptionId);
        await goOn(() => updateContext({ subscription }));
        if (isChargePerVehicleMulti) await goOn(refreshContext);
        return subscription.status;
      },
      find: () => findPaid(subscriptionId),
    })
      .catch(async error => {
        // It may have been paid elsewhere, which is why this was refused.
        const isRefused = !(error instanceof ConnectionError);
        const status = isRefused && (await findPaid(subscriptionId).catch(() => undefined));
        return status || Promise.reject(error);
      })
      .then(
        async status => {
          await goOn(onInvoicePaid);
          return status;
        },
        error => {
          handleError(error, PAYMENT_FAILED);
          if (!(error instanceof ConnectionError)) onRefused?.();
          return undefined;
        },
      );

  /** Answers the new status of the membership, and nothing when it wasn't paid. */
  const handlePayOpenInvoice = async () => {
    if (!selectedSubscription?.id) return undefined;
    if (!calculateIsPastDue(selectedSubscription)) {
      handleError(new Error('You cannot pay an invoice that is not overdue.'));
      return undefined;
    }
    return payOnce(selectedSubscription.id, () => pay(selectedSubscription.id));
  };

  return { isPayingInvoice, handlePayOpenInvoice };
}

const PAYMENT_FAILED = 'We could not process your payment, please contact support if you need additional assistance.';
