import { ERefundMethod } from './ERefundMethod';

/** What has to be known of a wash to say whether and how it can be refunded. */
export interface RefundableActivity {
  /** Of the plan that the wash came with. */
  subscription_id?: string | null;
  stored_wash_id?: number | null;
  remoteWashes?: unknown[] | null;
  transaction?: {
    id: number;
    card_amount_paid?: number | null;
    cash_received?: number | null;
    payment_id?: string | null;
  } | null;
}

/** Nothing for a wash that wasn't paid by itself, or partly in cash and partly by card. */
export function getRefundMethod(activity?: RefundableActivity | null): ERefundMethod | undefined {
  if (!activity?.transaction) return undefined;
  const { subscription_id, stored_wash_id, remoteWashes, transaction } = activity;
  if (subscription_id || stored_wash_id || remoteWashes?.length) return undefined;

  const byCard = (transaction.card_amount_paid ?? 0) > 0;
  const inCash = (transaction.cash_received ?? 0) > 0;
  if (byCard === inCash) return undefined;
  return byCard ? ERefundMethod.Credit : ERefundMethod.Cash;
}
