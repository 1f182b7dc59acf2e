import { calculateHasJoined } from '@/common';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useMemberContext } from '@/customer/plans/MemberContext';

/** What the member pays now and next. A price may still be noted from a membership that has ended: it is none. */
export function useHeldPlanPrices() {
  const { memberPriceId, memberDatabasePriceId } = useMemberContext();
  const { selectedSubscription } = useAccountData();
  const hasEnded = !!selectedSubscription && !calculateHasJoined(selectedSubscription);
  return hasEnded ? {} : { memberPriceId, memberDatabasePriceId };
}
