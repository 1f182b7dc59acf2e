import { EAccountApproach, EAccountType } from '@/common';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';
import { useGetPlanDetailsGlobal } from './useGetPlanDetailsGlobal';

test.each([
  ['text', '2026-07-01T12:00:00.000Z'],
  ['seconds', Date.parse('2026-07-01T12:00:00.000Z') / 1000],
])('an account that is not shown has its dates from the list of accounts, sent as %s', (_, current_period_end) => {
  const details = useGetPlanDetailsGlobal({
    garageVehicle: { id: 1, accountVehicle: { vehicle: { account_id: 'cabin' } } } as GarageVehicle,
    accounts: [
      {
        external_id__c: 'cabin',
        accountApproach: EAccountApproach.ChargePerUser,
        subscription: { subscription_id: 'sub_1', status: 'active', current_period_end },
      },
    ],
    selectedAccountId: 'home',
    accountType: EAccountType.Standard,
    pricesKeyedById: {},
  });
  expect(details.currentPeriodEnd).toEqual(new Date('2026-07-01T12:00:00.000Z'));
});
