import type { Deal, UserDeal } from '@/features/deals/Deal';

/** Whether the customer has redeemed the deal, and may not yet redeem it anew. */
export function isRedeemed(deal: Deal) {
  return findRedemption(deal) !== undefined;
}

/** The redemption that keeps the customer from another, where the deal is limited. */
export function findLimitingRedemption(deal: Deal) {
  const frequency = deal.deal_redemption_frequency__c ?? '';
  return frequency === 'Once' || frequency in MONTHS_BETWEEN ? findRedemption(deal) : undefined;
}

function findRedemption({ userDeals, deal_redemption_frequency__c }: Deal) {
  const isOver = createExpiry(MONTHS_BETWEEN[deal_redemption_frequency__c ?? '']);
  return userDeals?.find((use): use is Redemption => !!use.redeemed_on__c && !isOver(use.redeemed_on__c));
}

type Redemption = UserDeal & { redeemed_on__c: string };

const MONTHS_BETWEEN: Record<string, number> = { Monthly: 1, Quarterly: 3, Annually: 12 };

/** By the calendar. A day that the earlier month lacks falls into the month after it. */
function createExpiry(months?: number) {
  if (!months) return () => false;
  const start = new Date();
  start.setMonth(start.getMonth() - months);
  return (date: string) => new Date(date) <= start;
}
