/** What staff see of the customer of a session, beside the session itself. */
export interface MemberData {
  lastWashType?: string | null;
  lastWashDate?: string | null;
  numberOfVisitsInLast30Days?: number | null;
  memberSince?: string | null;
  subscriptionStatus?: string | null;
  pointsBalance?: number | null;
  /** Whether they use the app themselves. */
  hasAppActivity?: boolean | null;
}

/** A wash that the customer had. */
export interface WashHistoryEntry {
  date: string;
  washType?: string | null;
  /** Their names. */
  addOns?: string[] | null;
  image?: string | null;
  locationName?: string | null;
}
