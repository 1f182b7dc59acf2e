import { EGiftCardTransactionTypeId } from '@/common';

/** One change of a gift card's balance. */
export interface GiftCardTransaction {
  id: string;
  transaction_type_id: EGiftCardTransactionTypeId;
  /** Below 0 for money that left the card. */
  amount_in_cents: number;
  created: string;
  /** Of a card that paid for something. The user is named by their external id, as below. */
  giftCardTransactionInvoice?: { redeemed_by_user_id?: string | null; invoice?: HostedInvoice | null } | null;
  /** Of a card that was bought or reloaded. */
  giftCardTransactionPurchase?: { purchased_by_user_id?: string | null; invoice?: HostedInvoice | null } | null;
}

interface HostedInvoice {
  hosted_invoice_url?: string | null;
}

/** The page of the invoice behind a transaction. */
export function getInvoiceUrl(transaction: GiftCardTransaction): string | undefined {
  const { transaction_type_id, giftCardTransactionInvoice, giftCardTransactionPurchase } = transaction;
  switch (transaction_type_id) {
    case EGiftCardTransactionTypeId.RedeemedToInvoice:
      return giftCardTransactionInvoice?.invoice?.hosted_invoice_url ?? undefined;
    case EGiftCardTransactionTypeId.LoadedFromPurchase:
      return giftCardTransactionPurchase?.invoice?.hosted_invoice_url ?? undefined;
    default:
      return undefined;
  }
}
