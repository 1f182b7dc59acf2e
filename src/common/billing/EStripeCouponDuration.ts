export enum EStripeCouponDuration {
  Forever = 'forever',
  Once = 'once',
  Repeating = 'repeating',
}
