import type { Invoice } from '@/common';
import type { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';

export interface PaymentSheetResult {
  status: EPaymentSheetStatus;
  /** As finalizing or the payment left it. */
  invoice: Invoice;
}

export interface PaymentSheetParams {
  /** Neither offers the customer's saved cards nor saves the one entered. */
  disableSavePaymentMethod?: boolean;
  /** Offers saved cards even when the time for them is over. */
  allowSavedPaymentMethodsOverride?: boolean;
  /** Called just before the sheet shows. */
  onReadyToPresent?: () => void;
}
