import { EStripeSubscriptionStatus } from '@/common';
import { type AccountContextRecord, ErrorUtility, type StripeSubscription, useErrorHandler } from '@/core';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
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

  const pay = async (subscriptionId: string) => {
    const [payment] = await Promise.allSettled([payOpenSubscriptionInvoice(subscriptionId)]);
    if (payment.status === 'rejected') {
      // The money may have been taken all the same, and only the answer lost.
      const account = await follow(refreshContext);
      if (account && isActive(account, subscriptionId)) {
        await follow(onInvoicePaid);
        return EStripeSubscriptionStatus.Active;
      }
      handleError(payment.reason, PAYMENT_FAILED);
      return undefined;
    }

    const subscription = payment.value;
    await follow(() => updateContext({ subscription }));
    if (isChargePerVehicleMulti) await follow(refreshContext);
    await follow(onInvoicePaid);
    return subscription.status;
  };

  /** Answers the new status of the membership, and nothing when it wasn't paid. */
  const handlePayOpenInvoice = async () => {
    if (!selectedSubscription?.id) return undefined;
    if (selectedSubscription.status !== EStripeSubscriptionStatus.PastDue) {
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

function isActive({ subscription, accountVehicles }: AccountContextRecord, subscriptionId: string) {
  return [subscription, ...accountVehicles.map(vehicle => vehicle.subscription)].some(
    held => held?.id === subscriptionId && held.status === EStripeSubscriptionStatus.Active,
  );
}
