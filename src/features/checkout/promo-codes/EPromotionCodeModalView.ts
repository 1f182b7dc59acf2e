export enum EPromotionCodeModalView {
  PromoCodePicker = 'PROMO_CODE_PICKER',
  EnterManually = 'ENTER_MANUALLY',
  ScanCode = 'SCAN_CODE',
  ValidationError = 'VALIDATION_ERROR',
}
