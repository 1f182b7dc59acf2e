/** What a site has sold on one day, as the server counts it. */
export interface ScoreCard {
  heroMetrics: { totalWashes?: number; totalPlanSignups?: number; conversionRate?: number };
  membershipsByPlan?: { planStripeId: string; planName: string; count: number }[];
  washesByWashType?: SoldWashType[];
  membershipSignupsByAttendant?: AttendantCount[];
  loyaltySignupsByAttendant?: AttendantCount[];
  washData?: SoldWash[];
}

interface SoldWashType extends NamedWashType {
  washTypeExtId: string;
  count?: number;
}

export interface AttendantCount {
  attendantExtId: string;
  attendantName: string;
  count?: number;
}

export interface SoldWash extends NamedWashType {
  mobileUserActivityId: number;
  washTypeExtId?: string | null;
  washTime: string;
  attendantExtId?: string | null;
  attendantName?: string | null;
  /** Whether a plan has paid for it. */
  isMember: boolean;
  /** Of the operator's earlier point-of-sale system. */
  isLegacyMember?: boolean;
  customerName?: string | null;
  customerEmail?: string | null;
  customerPhone?: string | null;
  licensePlateState?: string | null;
  licensePlateNumber?: string | null;
  rfids?: string[] | null;
}

interface NamedWashType {
  washTypeDisplayName?: string | null;
  washTypeName?: string | null;
}

export const getWashTypeName = ({ washTypeDisplayName, washTypeName }: NamedWashType) =>
  washTypeDisplayName || washTypeName || '';
