export enum EApplyGiftCardModalView {
  EnterGiftCard,
  ValidationError,
  ScanCode,
}
