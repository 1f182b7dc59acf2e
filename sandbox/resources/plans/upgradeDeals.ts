import { changePlan } from '@sandbox/billing/memberships';
import { findVehicle } from '@sandbox/resources/accounts/changeAccount';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EAccountApproach } from '@/common';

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
      const vehicle = findVehicle(account, body.vehicleId);
      const plan = account.account_approach__c === EAccountApproach.ChargePerVehicleMulti ? vehicle : account;
      if (plan.subscription?.status !== 'active') return { success: false };
      changePlan(data, account, plan, body.newPriceId, { isGift: true });
      return { success: true };
    },
  ),
];
