import { post, type Resource } from './Resource';

/** Deals that move a membership to another plan. */
export const upgradeDeals: Resource = [
  post('user/deals/get-eligible-vehicles-for-deal', { dealId: 'text' }, ({ account }) => ({
    eligibleVehicleIds: account.vehicles
      .filter(({ subscription }) => subscription?.status === 'active')
      .map(({ vehicleId }) => vehicleId),
  })),
];
