/** What staff see where they choose a wash: the washes, or what comes before them. */
export enum ESelectWashScreen {
  SelectWash = 0,
  WashWalletBalance = 1,
  Loading = 2,
  OverduePayment = 3,
  InactiveFleet = 4,
}
