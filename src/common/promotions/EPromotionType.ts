/** What a wash book offers: X stands for the washes bought, Y and Z for what comes with them. */
export enum EPromotionType {
  BuyXGetY = 'BuyXGetY',
  BuyXForY = 'BuyXForY',
  BuyXAtY = 'BuyXAtY',
  BuyXGetYAtZOff = 'BuyXGetYAtZOff',
}
