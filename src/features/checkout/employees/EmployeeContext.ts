import type { StripePromotionCode } from '@/common';
import { initializeContext } from '@/core';

export interface EmployeeRecord {
  employee?: { active?: boolean | null } | null;
  /** The code that employees give to customers who sign up with them. */
  promoCode?: StripePromotionCode | null;
}

/** Who works for the tenant has a record there. */
export const [EmployeeContext, useEmployeeContext, EmployeeContextProvider] = initializeContext<{
  employee: EmployeeRecord | null;
}>('Employee');
