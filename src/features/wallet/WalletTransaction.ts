import type { ETransactionTypeKey, EWalletTransactionCategory } from '@/common';

/** What has changed a customer's balance. Amounts are in dollars. */
export interface WalletTransaction {
  id: number | string;
  category: EWalletTransactionCategory;
  /** The amount will be applied to an invoice that isn't paid yet. */
  isTypePending?: boolean | null;
  /** Of the invoice that the balance was applied to. */
  invoiceType?: `${ETransactionTypeKey}` | null;
  /** Above zero it was added to the balance. */
  amount: number;
  /** Missing where it was before the platform noted it. */
  endingBalance?: number | null;
  date: string;
}
