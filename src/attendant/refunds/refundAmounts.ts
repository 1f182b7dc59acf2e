import { formatCurrency, toCents, toCurrency } from '@/common';

/** In dollars, as the server has them. */
export interface RefundAmounts {
  originalTransactionAmount: number;
  previouslyRefunded: number;
  /** The least that the payment provider gives back. 0 where any sum will do. */
  minimumRefundAmount: number;
}

/** What can still go back, in cents. */
export const getRefundableCents = ({ originalTransactionAmount, previouslyRefunded }: RefundAmounts) =>
  Math.max(toCents(originalTransactionAmount) - toCents(previouslyRefunded), 0);

/** Whether the payment provider gives back all that is left, or nothing. */
export function isFullRefundForced(amounts: RefundAmounts) {
  const minimum = toCents(amounts.minimumRefundAmount);
  return minimum > 0 && minimum >= getRefundableCents(amounts);
}

/** What is wrong with an amount, in dollars. */
export function findAmountProblem(amount: number, amounts: RefundAmounts): string | undefined {
  const cents = toCents(amount);
  const refundable = getRefundableCents(amounts);
  const { minimumRefundAmount } = amounts;

  if (isFullRefundForced(amounts) && cents < toCents(minimumRefundAmount)) {
    return `Refund amount must be ${formatCurrency(minimumRefundAmount)}`;
  }
  if (cents < 1) return 'Refund amount must be greater than $0.00';
  return cents > refundable ? `Refund amount cannot exceed ${toCurrency(refundable)}` : undefined;
}
