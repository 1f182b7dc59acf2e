export enum EAttendantGiftCardScreens {
  Home = 'Home',
  Purchase = 'Purchase',
  Reload = 'Reload',
  SelectPromotion = 'SelectPromotion',
  RecipientInfo = 'RecipientInfo',
  ReviewPayment = 'ReviewPayment',
  CheckBalance = 'CheckBalance',
  ShowBalance = 'ShowBalance',
}
