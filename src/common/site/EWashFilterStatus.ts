export enum EWashFilterStatus {
  Redeemed = 'Redeemed',
  Unredeemed = 'Unredeemed',
}
