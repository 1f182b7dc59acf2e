import type {
  EPromoCodeDiscountType,
  EPromoCodeValidationStatus,
  EScanCodeType,
  EScanPromoCodeRedemptionType,
  EScanWashCodeResult,
} from '@/common';

/** What the server says of a code that was scanned at a site. */
export type ScanAnswer =
  | { type: EScanCodeType.Invalid }
  | { type: EScanCodeType.WashCode; data: ScannedWashCode }
  | { type: EScanCodeType.PromoCode; data: ScannedPromoCode };

export interface ScannedWashCode {
  result: EScanWashCodeResult;
  code?: { external_id__c: string } | null;
}

export interface ScannedPromoCode {
  status: EPromoCodeValidationStatus;
  /** Otherwise the code is taken at the checkout alone. */
  canRedeemBeforeCheckout: boolean;
  code: string;
  /** In words. */
  discount: string;
  /** Empty for one that is good for any wash. */
  validFor?: { washTypeId: number; name: string }[] | null;
  redemptionType: EScanPromoCodeRedemptionType;
  expiration?: string | null;
  discountType: EPromoCodeDiscountType;
  promotionalFormId?: number | string | null;
}
