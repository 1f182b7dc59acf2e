/** What has become of the washes on a card. */
export interface WashBookBalance {
  washTypeName: string;
  originalBalance: number;
  redeemedCount: number;
  voidedCount: number;
  reservedCount: number;
  availableCount: number;
}
