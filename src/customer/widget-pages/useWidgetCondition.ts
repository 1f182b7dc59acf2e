import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { fulfilsCondition } from './fulfilsCondition';
import type { WidgetCondition } from './WidgetPageConfig';

export function useWidgetCondition(condition?: WidgetCondition | null) {
  const { account } = useAccountsContext().accountContext;
  const { accountHasMembership, isInTrial } = useMemberContext();
  const { washData } = useGetWashContext();

  return fulfilsCondition(condition, {
    accountApproach: account.account_approach__c,
    accountType: account.account_type__c,
    accountHasMembership,
    isInTrial,
    services: (washData ?? []).flatMap(({ service__c }) => service__c ?? []),
  });
}
