import { type TenantInformation, useBrandingContext } from '@/core';

type DaysKey =
  'remote_wash_expiration_interval' | 'prepaid_wash_expiration_interval' | 'prepaid_plan_expiration_in_days';

/** Until when something that is bought now can be used, in milliseconds since the epoch. Missing where it has no end. */
export function useExpirationDate({ key }: { key: DaysKey & keyof TenantInformation }) {
  const days = useBrandingContext().info?.[key];
  return { expirationDate: days ? getTimeInDays(days) : undefined };
}

function getTimeInDays(days: number) {
  const date = new Date();
  return date.setDate(date.getDate() + days);
}
