import { use } from 'react';
import { ERefundReason, toCents } from '@/common';
import { ApiContext, ApiUtility, useUserImpersonation } from '@/core';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { useInNameOf } from '@/features/checkout/paying/useInNameOf';
import { unclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import { type CapturedPayment, capturedPayments } from './capturedPayments';
import { settleCapturedPayment } from './settleCapturedPayment';
import { useRefundPayment } from './useRefundPayment';
import { useTerminalApi } from './useTerminalApi';

/** Settles what card readers have taken, in the name of the customer who has paid. */
export function useSettlement() {
  const { finalizeTerminalInvoice } = useTerminalApi();
  const { refundStripePayment, getRefundSummary } = useRefundPayment();
  const { getInvoiceById } = useInvoiceEndpoints();
  const inNameOf = useInNameOf();
  const { canImpersonateUser } = useUserImpersonation();
  const { userKey = '', accountIdHeader = '' } = use(ApiContext);

  const getSteps = ({ invoiceId, paymentIntentId, cents, userId, accountId }: CapturedPayment) => {
    const name = inNameOf({ userId, accountId });
    return {
      finalize: () => finalizeTerminalInvoice(invoiceId, paymentIntentId, name),
      getInvoice: () => getInvoiceById(invoiceId, name),
      async getRefundedCents() {
        const summary = await getRefundSummary(invoiceId, { ...name, handleError: ApiUtility.createHandleError() });
        return ApiUtility.isError(summary) ? undefined : toCents(summary.amountRefunded);
      },
      refund: () =>
        refundStripePayment(
          {
            paymentIntentId,
            amount: cents / 100,
            comment: 'Payment intent was successful but invoice failed to finalize',
            reason: ERefundReason.ProcessPaymentError,
          },
          name,
        ),
    };
  };

  return {
    /** Whose invoice it is that is being paid. */
    owner: { userId: userKey, accountId: accountIdHeader },

    settle: (payment: CapturedPayment) => settleCapturedPayment(payment, getSteps(payment)),

    /**
     * What was left behind by other sales, be it before a restart. The money goes back, unless the buyer still gets what
     * they have paid for.
     */
    async settleAbandoned(presentInvoiceId?: string) {
      for (const payment of await capturedPayments.list()) {
        const { invoiceId } = payment;
        if (!canImpersonateUser || invoiceId === presentInvoiceId) continue;
        const isClaimed = (await unclaimedPurchases.list()).some(purchase => purchase.invoiceId === invoiceId);
        await settleCapturedPayment(payment, { ...getSteps(payment), ...(!isClaimed && { finalize: undefined }) });
      }
    },
  };
}
