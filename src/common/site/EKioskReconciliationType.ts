export enum EKioskReconciliationType {
  /** Counts what is in the bill recyclers too, which must be empty first. */
  Full = 1,
  Partial = 2,
}
