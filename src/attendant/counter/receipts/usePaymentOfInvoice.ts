import { DynamicSql, type Invoice } from '@/common';
import { useDynamicApi, useFetchDataByKey } from '@/core';
import { type PaymentCard, useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';

/** How an invoice was paid, as far as that can be told. */
export function usePaymentOfInvoice(invoice: Invoice | undefined, readCard: PaymentCard | null | undefined) {
  const { dynamic } = useDynamicApi();
  const { getPaymentCardForInvoice } = useInvoiceEndpoints();
  // In cash, or by a card reader.
  const isPaidOutside = !!invoice?.paid_out_of_band;
  const cash = useFetchDataByKey(
    isPaidOutside ? invoice?.id : undefined,
    id =>
      dynamic<CashTransaction>(new DynamicSql('transaction', sql => sql.addCondition(sql.eq('stripe_invoice_id', id)))),
    OF_THE_SALE,
  );
  const isCard = !isPaidOutside || (!cash.loading && !cash.data?.[0]?.cash_received);
  const card = useFetchDataByKey(!readCard && isCard ? invoice?.id : undefined, getPaymentCardForInvoice, OF_THE_SALE);

  return {
    loading: card.loading || cash.loading,
    paymentCard: readCard ?? card.data,
    cashReceivedCents: cash.data?.[0]?.cash_received,
    changeReceivedCents: cash.data?.[0]?.cash_change,
  };
}

/** Whoever is served by then. */
const OF_THE_SALE = { followsAccount: false };

/** In cents. */
interface CashTransaction {
  cash_received?: number | null;
  cash_change?: number | null;
}
