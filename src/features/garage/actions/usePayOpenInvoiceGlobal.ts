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
  /** The payment was answered with a no, and the membership is still overdue. */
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

  const findStatus = async (subscriptionId: string) => {
    const account = await refreshContext();
    return account && findSubscription(account, subscriptionId)?.status;
  };

  const pay = (subscriptionId: string) =>
    sendOnce(`pay ${subscriptionId}`, {
      async send() {
        const subscription = await payOpenSubscriptionInvoice(subscriptionId);
        await goOn(() => updateContext({ subscription }));
        if (isChargePerVehicleMulti) await goOn(refreshContext);
        return subscription.status;
      },
      async find() {
        const status = await findStatus(subscriptionId);
        return status === EStripeSubscriptionStatus.Active && status;
      },
    })
      .catch(async error => {
        if (error instanceof ConnectionError) throw error;
        // It may have been paid elsewhere, or have ended, which is why this was refused.
        const status = await findStatus(subscriptionId).catch(() => undefined);
        if (status === EStripeSubscriptionStatus.Active) return status;
        if (calculateIsPastDue({ status })) onRefused?.();
        throw error;
      })
      .then(
        async status => {
          await goOn(onInvoicePaid);
          return status;
        },
        error => {
          handleError(error, PAYMENT_FAILED);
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
