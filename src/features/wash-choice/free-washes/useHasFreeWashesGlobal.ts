import type { StripeSubscription } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { MemberWashStatuses } from '@/features/checkout/wash-selection/MemberWashStatuses';
import { getNextMonthOnDay } from './getNextMonthOnDay';

interface Membership {
  isMemberOrTrial: boolean;
  isTrial: boolean;
  subscription?: Pick<StripeSubscription, 'created'> | null;
}

/** The washes that a member has free at the site, or when the next one will be. */
export function useHasFreeWashesGlobal({ isMemberOrTrial, isTrial, subscription }: Membership) {
  const { washData, memberWashStatuses } = useGetWashContext();
  const { freeWashes, freeBonusWashes } = memberWashStatuses;
  const hasFreeWashes = isTrial || freeWashes.hasFreeWash;

  return {
    hasFreeBonusWash:
      isMemberOrTrial && freeBonusWashes.hasFreeBonus && !!washData?.some(({ name }) => name === 'Bonus'),
    hasFreeWashes,
    hasFreeMonthly: freeWashes.hasFreeMonthly,
    hasFreeDaily: freeWashes.hasFreeDaily,
    nextWashAvailable: hasFreeWashes ? null : getNextFreeWash(freeWashes, subscription?.created),
  };
}

/** With the next month of the plan when this one's washes are used up, else with the next day. */
function getNextFreeWash({ hasFreeMonthly }: MemberWashStatuses['freeWashes'], subscribedAt?: number | null) {
  if (!hasFreeMonthly && subscribedAt) return getNextMonthOnDay(new Date(subscribedAt * 1000).getDate());
  const today = new Date();
  return new Date(today.getFullYear(), today.getMonth(), today.getDate() + 1);
}
