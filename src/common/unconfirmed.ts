// Wire values that the server's team has yet to confirm. Everything that depends on their guess
// stands here, so that one edit of this file puts it right. Forms that are more than a value stand at its end.

export enum EPrepaidPromotionType {
  Plan = 'PLAN',
  Wash = 'WASH',
}

export enum EGiftCardPurchaseType {
  Digital = 'DIGITAL',
  Physical = 'PHYSICAL',
  Reload = 'RELOAD',
}

/** Path segments under `wash-wallet/`. */
export enum EWashWalletUserEndpoint {
  ReturnRemoteWashToWallet = 'return-remote-wash-to-wallet',
  ReturnStoredWashToWallet = 'return-stored-wash-to-wallet',
}

export enum EForgotPinFailReason {
  InvalidEmail = 'INVALID_EMAIL',
  PinNotSet = 'PIN_NOT_SET',
}

export const ATTENDANT_SCORE_CARD_BASE_ROUTE = 'attendant-score-card';

/** The `Type` of a price's metadata. A wrong text here hides every price of an account. */
export enum EPriceType {
  Standard = 'Standard',
  Fleet = 'Fleet',
  Employee = 'Employee',
}

/** What the platform notes on a membership. Its dates are seconds since the epoch. */
export const SUBSCRIPTION_METADATA_KEYS = {
  fixedPrice: 'FixedPriceInCents',
  fixedPriceForever: 'FixedPriceForever',
  fixedPriceExpirationDate: 'FixedPriceExpirationDate',
  cancelDate: 'AutoCancelDate',
  pauseEffectiveDate: 'PauseEffectiveDate',
} as const;

export enum ECashPaymentType {
  CashDrawer = 'CASH_DRAWER',
}

export enum EFindPlanResultStatus {
  /** Confirmed. */
  Success = 'success',
  Fail = 'fail',
}

export enum EFindPosPlanResultFailReason {
  NotFound = 'notFound',
  Canceled = 'canceled',
}

export enum EZudUserLegacyMigrationStatusId {
  NOT_MIGRATED = 1,
}

export enum EPaymentErrors {
  FleetPayPerWashNotAllowed = 'FLEET_PAY_PER_WASH_NOT_ALLOWED',
}

export enum ERefundFailReson {
  RefundWindowElapsed = 'REFUND_WINDOW_ELAPSED',
  NoPermission = 'NO_PERMISSION',
  AmountExceedsRefundable = 'AMOUNT_EXCEEDS_REFUNDABLE',
}

export enum ERemovePaymentMethodStatus {
  Success = 'Success',
  /** Confirmed. */
  Failed = 'Failed',
}

export enum EScanCodeType {
  Invalid = 'INVALID',
  WashCode = 'WASH_CODE',
  PromoCode = 'PROMO_CODE',
}

export enum ESmsMessageType {
  Default = 'DEFAULT',
}

/** The only field of a compressed answer, which holds it deflated and in base64. A plain answer is read too. */
export const COMPRESSED_FIELD = 'zudCompressed';

/*
 * Forms that are guessed elsewhere:
 * - A sign-in by PIN is a custom challenge without a password, answered by the PIN: `sdk/user-pool/UserPool.ts`.
 * - A year that the customer typed goes out as text, one that they chose as a number: `features/vehicle-form`.
 *
 * Read as either, so that nothing hangs on them: a price's metadata as a record or as JSON text, the dates in the list
 * of accounts as text or as seconds, integrations with or without `active`, "nothing" as an empty answer or as null.
 */
