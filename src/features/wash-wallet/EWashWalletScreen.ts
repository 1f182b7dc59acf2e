export enum EWashWalletScreen {
  WashWalletBalance = 'WashWalletBalance',
  SelectWash = 'SelectWash',
}
