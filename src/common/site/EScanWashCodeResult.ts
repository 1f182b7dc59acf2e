export enum EScanWashCodeResult {
  Success = 'SUCCESS',
  NotFound = 'NOT_FOUND',
  Invalid = 'INVALID',
  WashCodeBatchError = 'WASH_CODE_BATCH_ERROR',
  WashCodeBatchFleetPaymentError = 'WASH_CODE_BATCH_FLEET_PAYMENT_ERROR',
  CodeNotRedeemed = 'CODE_NOT_REDEEMED',
  Expired = 'EXPIRED',
  AlreadyRedeemed = 'ALREADY_REDEEMED',
  ReedemingAtWrongLocation = 'REEDEMING_AT_WRONG_LOCATION',
  WashNotAvailableAtLocation = 'WASH_NOT_AVAILABLE_AT_LOCATION',
  FleetSubscriptionNotActive = 'FLEET_SUBSCRIPTION_NOT_ACTIVE',
  WashBookZeroBalance = 'WASH_BOOK_ZERO_BALANCE',
}
