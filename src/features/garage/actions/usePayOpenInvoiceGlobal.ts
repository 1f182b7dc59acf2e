import { calculateIsPastDue, EStripeSubscriptionStatus } from '@/common';
import { type AccountContextRecord, ErrorUtility, type StripeSubscription, sendOnce, useErrorHandler } from '@/core';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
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
}

/** Pays what is overdue on a membership with its card. */
export function usePayOpenInvoiceGlobal({
  selectedSubscription,
  isChargePerVehicleMulti,
  refreshContext,
  updateContext,
  onInvoicePaid,
}: PayOpenInvoiceInput) {
  const { payOpenSubscriptionInvoice } = useInvoiceEndpoints();
  const handleError = useErrorHandler();
  const isPayingInvoice = useIsPayingInvoice(selectedSubscription?.id);

  const pay = (subscriptionId: string) =>
    sendOnce(`pay ${subscriptionId}`, {
      async send() {
        const subscription = await payOpenSubscriptionInvoice(subscriptionId);
        await follow(() => updateContext({ subscription }));
        if (isChargePerVehicleMulti) await follow(refreshContext);
        return subscription.status;
      },
      async find() {
        const account = await refreshContext();
        const status = account && findSubscription(account, subscriptionId)?.status;
        return status === EStripeSubscriptionStatus.Active && status;
      },
    }).then(
      async status => {
        await follow(onInvoicePaid);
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

/** Paid is paid, whatever becomes of this. */
async function follow<Answer>(step?: () => Answer) {
  return ErrorUtility.watchError(async () => step?.()).catch(() => {
    // Reported.
    return undefined;
  });
}
