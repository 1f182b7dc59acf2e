/** What the payment provider's sheet shows and offers. */
export interface PaymentSheetSettings {
  merchantDisplayName: string;
  /** Of the payment, or of the card that is to be saved. */
  clientSecret: { payment: string } | { setup: string };
  /** Whose saved cards are offered. With the key they can be used for a payment. */
  customer?: { id: string; ephemeralKey?: string };
  /** Left out where the wallet isn't offered. */
  applePay?: ApplePaySettings;
  googlePay?: { merchantCountryCode: string; currencyCode: string; testEnv: boolean };
}

export interface ApplePaySettings {
  merchantCountryCode: string;
  cartItems?: (CartItem | RecurringCartItem)[];
  buttonType?: number;
  /** For what is paid again and again. */
  request?: {
    type: 'Recurring';
    description: string;
    billingAgreement: string;
    managementUrl: string;
    billing: RecurringCartItem;
  };
}

/** Amounts are dollars as text. */
interface CartItem {
  paymentType: 'Immediate';
  label: string;
  amount: string;
  currency?: string;
}

export interface RecurringCartItem {
  paymentType: 'Recurring';
  label: string;
  amount: string;
  intervalUnit: 'day' | 'month' | 'year';
  intervalCount: number;
  /** In seconds since the epoch. */
  startDate?: number;
}

/** `code` is "Canceled" when the customer has closed the sheet. */
export interface PaymentSheetError {
  code: string;
  message?: string;
  /** The card was refused, and nothing taken. After another failure that isn't sure. */
  isRefusal?: boolean;
}

/**
 * A sheet that can be shown, or why there is none. Only a sheet that was prepared can be shown: the provider keeps the one
 * of an earlier payment.
 */
export type PreparedPaymentSheet =
  | { error: PaymentSheetError; present?: undefined }
  | { error?: undefined; present: () => Promise<PaymentSheetError | undefined> };
