import { changePlan } from '@sandbox/billing/memberships';
import { findBilledPlan } from '@sandbox/resources/accounts/changeAccount';
import { post, type Resource } from '@sandbox/resources/Resource';

/** Deals that move a membership to another plan. */
export const upgradeDeals: Resource = [
  post('user/deals/get-products-for-deal', { dealId: 'text' }, ({ data, body }) => ({
    eligibleProductIds: [],
    eligiblePriceIds: [],
    ...data.upgradeDeals[body.dealId],
    noRestrictions: !data.upgradeDeals[body.dealId],
  })),

  post('user/deals/get-eligible-vehicles-for-deal', { dealId: 'text' }, ({ account }) => ({
    eligibleVehicleIds: account.vehicles
      .filter(({ subscription }) => subscription?.status === 'active')
      .map(({ vehicleId }) => vehicleId),
  })),

  post(
    'user/deals/complete-subscription-upgrade-deal',
    { dealId: 'text', vehicleId: 'number', newPriceId: 'number' },
    ({ data, account, body }) => {
      const plan = findBilledPlan(account, body.vehicleId);
      if (plan.subscription?.status !== 'active') return { success: false };
      changePlan(data, account, plan, body.newPriceId, { isGift: true });
      return { success: true };
    },
  ),
];
