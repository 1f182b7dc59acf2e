export interface PaymentSheetParams {
  /** Neither offers the customer's saved cards nor saves the one entered. */
  disableSavePaymentMethod?: boolean;
  /** Offers saved cards even when the time for them is over. */
  allowSavedPaymentMethodsOverride?: boolean;
  /** Called just before the sheet shows. */
  onReadyToPresent?: () => void;
}
