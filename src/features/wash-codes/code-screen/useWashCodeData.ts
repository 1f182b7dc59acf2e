import { EWashTypeServices } from '@/common';
import type { WashCode } from '@/features/activity/WashCode';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';

export const VACUUM_WASH_TYPE_NAME = 'Vacuum';
export const BONUS_WASH_TYPE_NAME = 'Bonus';

/** What kind of code it is, and the washes of the site that are sold by a press beside a code. */
export function useWashCodeData(code?: WashCode | null) {
  const { washData } = useGetWashContext();
  const find = (wanted: string) => washData?.find(({ name }) => name === wanted);
  return {
    vacuumWashType: find(VACUUM_WASH_TYPE_NAME),
    bonusWashType: find(BONUS_WASH_TYPE_NAME),
    isVacuumCode: code?.wash_type?.service__c === EWashTypeServices.Vacuum,
    isBonusCode: code?.wash_type?.name === BONUS_WASH_TYPE_NAME,
  };
}
