export enum EReceiptType {
  Wash = 0,
  GiftCard = 1,
  Merchandise = 2,
  PrepaidPlan = 3,
}
