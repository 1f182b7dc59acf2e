/** Why a kiosk took or refused a wash code. */
export enum EKioskValidateCodeResponse {
  Success = 'SUCCESS',
  AlreadyRedeemed = 'ALREADY_REDEEMED',
  NotFound = 'NOT_FOUND',
  WrongKiosk = 'WRONG_KIOSK',
  CodeExpired = 'CODE_EXPIRED',
  WashCodeBatchError = 'WASH_CODE_BATCH_ERROR',
  WashCodeBatchFleetPaymentError = 'WASH_CODE_BATCH_FLEET_PAYMENT_ERROR',
  FleetSubscriptionNotActive = 'FLEET_SUBSCRIPTION_NOT_ACTIVE',
  WashBookZeroBalance = 'WASH_BOOK_ZERO_BALANCE',
}
