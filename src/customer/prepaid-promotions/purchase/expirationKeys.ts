import { EPrepaidPromotionType } from '@/common';

/** Where the tenant says for how many days a promotion can be used. */
export const EXPIRATION_KEYS = {
  [EPrepaidPromotionType.Plan]: 'prepaid_plan_expiration_in_days',
  [EPrepaidPromotionType.Wash]: 'prepaid_wash_expiration_interval',
} as const;
