import type { SandboxDeal } from '@sandbox/data/deals';
import { found } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EAudience, EDealType } from '@/common';

/** Offers, and what users do with them. */
export const deals: Resource = [
  post(
    'user/deals/get-deals-on-user',
    {
      active: 'flag',
      audience: 'text',
      effectiveTo: 'text',
      effectiveFrom: 'text',
      excludeSubscriptionPromotion: 'flag',
      'brandId?': 'number',
    },
    ({ data, user, body }) =>
      data.deals
        .filter(({ audience }) => audience === EAudience.All || audience === body.audience)
        .filter(({ deal_type__c: type }) => !body.excludeSubscriptionPromotion || !isForPlan(type))
        .map(({ audience: _, uses, ...deal }) => ({ ...deal, userDeals: uses[user.external_id__c] ?? [] })),
  ),

  post('user/deals/read-deal', { dealId: 'text' }, ({ data, user, body }) => {
    const use = takeUse(data.deals, body.dealId, user.external_id__c);
    use.clicked_on__c ??= new Date().toISOString();
  }),

  post('user/deals/redeem-deal', { dealId: 'text' }, ({ data, user, body }) => {
    const use = takeUse(data.deals, body.dealId, user.external_id__c);
    use.redeemed_on__c = new Date().toISOString();
  }),
];

function isForPlan(type: SandboxDeal['deal_type__c']) {
  return type === EDealType.SubscriptionPromotion || type === EDealType.SubscriptionUpgradePromotion;
}

/** What the user has done with the deal: one record, which later uses change. */
function takeUse(deals: SandboxDeal[], dealId: string, userId: string) {
  const { uses } = found(
    deals.find(({ id }) => id === dealId),
    'NOT_FOUND',
    'There is no such deal.',
  );
  uses[userId] ??= [{ redeemed_on__c: null, clicked_on__c: null }];
  const [use] = uses[userId];
  return found(use, 'NOT_FOUND', 'There is no such use.');
}
