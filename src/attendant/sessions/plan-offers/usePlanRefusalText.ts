import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { SINGLE_PLAN_TEXT } from '@/features/plans/sign-up/singlePlanText';
import { type PlanRefusal, usePlanRefusal } from './usePlanRefusal';

/** What staff read where whoever is served may not be sold a plan. */
export function usePlanRefusalText() {
  const refusal = usePlanRefusal();
  const text = useConfigurableText();

  const texts: Record<PlanRefusal, string> = {
    blocked: text(EConfigurableText.AttendantWizardPurchaseMembershipButtonBlockedUserHelperText, BLOCKED_USER_TEXT),
    shared:
      'This garage is only shared with the customer. They could neither change nor cancel a plan in it. Please choose or add an account of their own first.',
    single: SINGLE_PLAN_TEXT,
  };
  return refusal && texts[refusal];
}

/** In place of the tenant's own text. */
export const BLOCKED_USER_TEXT =
  'This customer is not allowed to purchase a membership, but they can still purchase retail washes. Please do not offer membership purchases to this customer.';
