import { EPromoCodeValidationStatus } from './EPromoCodeValidationStatus';

type Refusal = Exclude<EPromoCodeValidationStatus, EPromoCodeValidationStatus.Valid>;

/** Why a promo code was refused, for the person who tried it. */
export function mapPromoCodeStatusToErrorMessage(status: Refusal): string {
  // The server may refuse for a reason that this version does not know yet.
  return MESSAGES[status] ?? 'This promo code cannot be applied.';
}

const MESSAGES: Record<Refusal, string> = {
  [EPromoCodeValidationStatus.CouponNotFound]: 'This promo code does not exist. Please check the code and try again.',
  [EPromoCodeValidationStatus.CouponExpired]: 'This promo code has expired.',
  [EPromoCodeValidationStatus.FirstTimeOrder]: 'This promo code is only valid for a first purchase.',
  [EPromoCodeValidationStatus.UserRedemptionLimit]: 'This promo code has already been used as often as allowed.',
  [EPromoCodeValidationStatus.PurchaseMinimum]: 'This purchase is below the minimum for this promo code.',
  [EPromoCodeValidationStatus.DeviceRedemptionLimit]:
    'This promo code has already been used as often as allowed on this device.',
  [EPromoCodeValidationStatus.PurchaseType]: 'This promo code is not valid for this type of purchase.',
  [EPromoCodeValidationStatus.PurchaseProduct]: 'This promo code is not valid for the selected product.',
  [EPromoCodeValidationStatus.InvalidLocation]: 'This promo code is not valid at this location.',
  [EPromoCodeValidationStatus.InvalidRole]: 'This promo code is not valid for this user.',
  [EPromoCodeValidationStatus.VehicleRedemptionLimit]:
    'This promo code has already been used as often as allowed for this vehicle.',
  [EPromoCodeValidationStatus.CouponAlreadyUsed]: 'This promo code has already been used.',
  [EPromoCodeValidationStatus.PriceTierRequirementNotMet]: 'This promo code needs a higher plan than the selected one.',
};
