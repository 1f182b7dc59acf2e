/** The server's verdict on a promo code. Only `Valid` lets it be applied. */
export enum EPromoCodeValidationStatus {
  Valid = 'VALID',
  CouponNotFound = 'COUPON_NOT_FOUND',
  CouponExpired = 'COUPON_EXPIRED',
  FirstTimeOrder = 'FIRST_TIME_ORDER',
  UserRedemptionLimit = 'USER_REDEMPTION_LIMIT',
  PurchaseMinimum = 'PURCHASE_MINIMUM',
  DeviceRedemptionLimit = 'DEVICE_REDEMPTION_LIMIT',
  PurchaseType = 'PURCHASE_TYPE',
  PurchaseProduct = 'PURCHASE_PRODUCT',
  InvalidLocation = 'INVALID_LOCATION',
  InvalidRole = 'INVALID_ROLE',
  VehicleRedemptionLimit = 'VEHICLE_REDEMPTION_LIMIT',
  CouponAlreadyUsed = 'COUPON_ALREADY_USED',
  PriceTierRequirementNotMet = 'PRICE_TIER_REQUIREMENT_NOT_MET',
}
