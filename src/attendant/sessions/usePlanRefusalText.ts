import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { BLOCKED_USER_TEXT, type PlanRefusal, usePlanRefusal } from './usePlanRefusal';

/** What staff read where whoever is served may not be sold a plan. */
export function usePlanRefusalText() {
  const refusal = usePlanRefusal();
  const text = useConfigurableText();

  const texts: Record<PlanRefusal, string> = {
    blocked: text(EConfigurableText.AttendantWizardPurchaseMembershipButtonBlockedUserHelperText, BLOCKED_USER_TEXT),
    shared:
      'This garage is only shared with the customer. They could neither change nor cancel a plan in it. Please choose or add an account of their own first.',
  };
  return refusal && texts[refusal];
}
