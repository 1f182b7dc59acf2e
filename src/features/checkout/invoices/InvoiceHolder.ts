import type { Invoice } from '@/common';
import type { PaymentSheetParams } from '@/features/checkout/paying/PaymentSheetParams';
import type { PaymentResult, PaymentWay } from '@/features/checkout/paying/PaymentWay';
import type { Site } from '@/features/locations/Site';

/** The one invoice that a checkout works on. `useInvoice` gives it. */
export interface InvoiceHolder {
  invoice: Invoice | null;
  /** While the invoice loads or changes. */
  loading: boolean;
  /** Why the invoice couldn't be loaded. */
  error: unknown;
  /**
   * Replaces the invoice by what the change answers. One change runs at a time: one that comes meanwhile isn't made and
   * fails with an `InvoiceBusyError`.
   */
  modifyInvoice: (change: () => Promise<Invoice>) => Promise<void>;
  /** Loads the invoice again. */
  refreshInvoice: () => Promise<unknown>;
  /** Whether the customer's wallet pays what it can. */
  useWalletBalance: WalletSwitch;
  setUseWalletBalance: (walletSwitch: WalletSwitch) => void;
  /**
   * Pays what is due, in any way: `useCashPayment` and `useReaderOrSheet` have those of the counter. Nothing else changes
   * the invoice meanwhile, and one that is paid is never paid again. A `PaymentNotice` tells people how things stand.
   */
  payBy: (way: PaymentWay) => Promise<PaymentResult>;
  /** The same with the payment sheet. */
  payInvoice: (params?: PaymentSheetParams, overrideLocation?: Site | null) => Promise<PaymentResult>;
}

export interface WalletSwitch {
  useWalletBalance: boolean;
}
