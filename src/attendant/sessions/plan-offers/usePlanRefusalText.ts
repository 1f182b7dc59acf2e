import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { SINGLE_PLAN_TEXT } from '@/features/plans/sign-up/plansOfSupport';
import { type PlanRefusal, usePlanRefusal } from './usePlanRefusal';

/** What staff read where whoever is served may not be sold a plan. */
export function usePlanRefusalText(plan?: Parameters<typeof usePlanRefusal>[0]) {
  const refusal = usePlanRefusal(plan);
  const text = useConfigurableText();

  const texts: Record<PlanRefusal, string> = {
    blocked: text(EConfigurableText.AttendantWizardPurchaseMembershipButtonBlockedUserHelperText, BLOCKED_USER_TEXT),
    shared:
      'This garage is only shared with the customer. They could neither change nor cancel a plan in it. Please choose or add an account of their own first.',
    single: SINGLE_PLAN_TEXT,
    fleet:
      'This fleet has a plan of its own, which a membership would replace. Please sell a wash instead, or contact support.',
  };
  return refusal && texts[refusal];
}

/** In place of the tenant's own text. */
export const BLOCKED_USER_TEXT =
  'This customer is not allowed to purchase a membership, but they can still purchase retail washes. Please do not offer membership purchases to this customer.';
