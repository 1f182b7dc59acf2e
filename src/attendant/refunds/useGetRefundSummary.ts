import { useFetchDataByKey } from '@/core';
import { useRefundPayment } from '@/features/checkout/paying/captured/useRefundPayment';

/** What was paid for an invoice, and what of it has gone back. */
export function useGetRefundSummary(invoiceId?: string | null) {
  const { getRefundSummary } = useRefundPayment();
  return useFetchDataByKey(invoiceId, id => getRefundSummary(id), { followsAccount: false });
}
