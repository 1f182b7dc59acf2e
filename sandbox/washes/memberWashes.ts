import type { SandboxAccount } from '@sandbox/data/accounts';
import type { SandboxData } from '@sandbox/data/createData';
import { EMobileUserActivityStatusId, EWashTypeServices, getIsSubscriptionPaused } from '@/common';
import type { MemberWashStatuses } from '@/features/checkout/wash-selection/MemberWashStatuses';

/** Whose washes are counted: those of one vehicle, or of the user where the account isn't charged by vehicle. */
export interface Washer {
  account: SandboxAccount;
  userId: string;
  vehicleId?: number | null;
}

/** The plan's product, whose id is that of the best wash that it includes. Nothing without a plan that washes at present. */
export function findPlanWashTypeId({ products }: SandboxData, { account, vehicleId }: Washer): number | undefined {
  const { subscription, price_id, tempPriceId } =
    account.vehicles.find(vehicle => vehicle.vehicleId === vehicleId && vehicle.subscription) ?? account;
  if (!subscription || getIsSubscriptionPaused(subscription)) return undefined;
  return products.find(({ prices }) => prices.some(({ id }) => id === (tempPriceId ?? price_id)))?.id;
}

/** What is left of the washes that a plan includes, on the customer's own calendar. */
export function describeWashStatuses(data: SandboxData, washer: Washer, timezoneOffset: number): MemberWashStatuses {
  const hasPlan = findPlanWashTypeId(data, washer) !== undefined;
  const atSites = data.activities
    .filter(({ status_id }) => status_id !== EMobileUserActivityStatusId.Void)
    .filter(({ pay_per_service__c, service__c }) => !pay_per_service__c && service__c === EWashTypeServices.CarWash)
    .map(wash => ({ ...wash, userId: wash.mobile_user__r__external_id__c, created: wash.createddate }));
  const awayFromSites = data.remoteWashes
    .filter(({ subscriptionId }) => subscriptionId)
    .map(wash => ({ ...wash, washTypeId: wash.washType.id }));
  const washed = [...atSites, ...awayFromSites]
    .filter(({ vehicleId, userId }) => (washer.vehicleId ? vehicleId === washer.vehicleId : userId === washer.userId))
    .map(({ created, washTypeId }) => ({ date: toLocalDate(created, timezoneOffset), washTypeId }));

  const today = toLocalDate(new Date(), timezoneOffset);
  const isBonus = ({ washTypeId }: { washTypeId: number }) => washTypeId === BONUS_ID;
  const count = (since: string, bonus: boolean) =>
    washed.filter(wash => wash.date.startsWith(since) && isBonus(wash) === bonus).length;
  const getRemaining = (limit: number, used: number) => (hasPlan ? Math.max(limit - used, 0) : 0);

  const dailyWashesRemaining = getRemaining(data.planLimits.daily, count(today, false));
  const monthlyWashesRemaining = getRemaining(data.planLimits.monthly, count(today.slice(0, 7), false));
  const bonusWashRemaining = getRemaining(data.planLimits.bonus, count(today, true));
  return {
    freeWashes: {
      hasFreeDaily: dailyWashesRemaining > 0,
      hasFreeMonthly: monthlyWashesRemaining > 0,
      hasFreeWash: dailyWashesRemaining > 0 && monthlyWashesRemaining > 0,
      dailyWashesRemaining,
      monthlyWashesRemaining,
    },
    freeBonusWashes: { bonusWashRemaining, hasFreeBonus: bonusWashRemaining > 0 },
  };
}

export const BONUS_ID = 13;

/** "2026-03-31" */
function toLocalDate(time: string | Date, timezoneOffset: number) {
  return new Date(new Date(time).getTime() - timezoneOffset * 60_000).toISOString().slice(0, 10);
}
