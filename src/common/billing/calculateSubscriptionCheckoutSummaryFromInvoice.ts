import { EProductCategory } from '@/common/commerce/EProductCategory';
import type { Invoice } from './Invoice';
import { stringToNumber } from './stringToNumber';

/** What a membership checkout shows. Amounts are in cents. */
export interface SubscriptionCheckoutSummary {
  subtotalWithoutLineItemCredits: number;
  subtotalMinusReferralAndCredits: number;
  /** What is left to pay. */
  calculatedTotal: number;
  /** Below 0 for a credit that is used up, above 0 for a debt that is added. */
  appliedBalance: number;
  preTaxAmount: number;
  totalWithDiscounts: number;
  promoDiscount: number;
  referralDiscount: number;
  lineItemCredits: number;
  tax: number;
  surchargeAmountInCents: number;
  surchargePercent: number;
  isProrated: boolean;
}

export function calculateSubscriptionCheckoutSummaryFromInvoice({
  invoice,
  referralDiscountInCents,
}: {
  invoice: BilledAmounts | null | undefined;
  referralDiscountInCents: number;
}): SubscriptionCheckoutSummary {
  const { subtotal, starting_balance, ending_balance, tax, total_discount_amounts, lines } = invoice ?? NO_INVOICE;

  const promoDiscount = sum((total_discount_amounts ?? []).map(({ amount }) => amount ?? 0));
  const lineItemCredits = sum(lines.data.map(({ amount }) => Math.max(0, -amount)));
  // It ends at nothing. What is a credit without it stays one.
  const takeReferralDiscount = (amount: number) => Math.max(amount - referralDiscountInCents, Math.min(amount, 0));
  const preTaxAmount = takeReferralDiscount(subtotal - promoDiscount);
  const totalWithDiscounts = takeReferralDiscount(subtotal - promoDiscount + (tax ?? 0));
  // A credit never pays more than there is to pay. "0 -" and not "-": a total of 0 would show as "-$0.00".
  const appliedBalance = Math.max((starting_balance ?? 0) - (ending_balance ?? 0), 0 - totalWithDiscounts);
  const surcharge = lines.data.find(({ metadata }) => metadata.Type === EProductCategory.Surcharge);
  const firstLine = lines.data[0];

  return {
    subtotalWithoutLineItemCredits: subtotal + lineItemCredits,
    subtotalMinusReferralAndCredits: preTaxAmount,
    calculatedTotal: Math.max(totalWithDiscounts + appliedBalance, 0),
    appliedBalance,
    preTaxAmount,
    totalWithDiscounts,
    promoDiscount,
    referralDiscount: referralDiscountInCents,
    lineItemCredits,
    tax: tax ?? 0,
    surchargeAmountInCents: surcharge?.amount ?? 0,
    surchargePercent: stringToNumber(surcharge?.metadata.surcharge_percent) ?? 0,
    isProrated: !!firstLine?.proration && (!firstLine.proration_details?.credited_items || lineItemCredits > 0),
  };
}

type BilledAmounts = Pick<
  Invoice,
  'subtotal' | 'starting_balance' | 'ending_balance' | 'tax' | 'total_discount_amounts' | 'lines'
>;

const NO_INVOICE: BilledAmounts = { subtotal: 0, starting_balance: 0, lines: { data: [] } };

function sum(amounts: number[]) {
  return amounts.reduce((total, amount) => total + amount, 0);
}
