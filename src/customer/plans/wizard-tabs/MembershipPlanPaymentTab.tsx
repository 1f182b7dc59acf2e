import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { isRecurring } from '@/features/products/keepPrices';
import { MembershipPrepaidSubscriptionPaymentTab } from './MembershipPrepaidSubscriptionPaymentTab';
import { MembershipRegularPlanPaymentTab } from './MembershipRegularPlanPaymentTab';

/** Pays for the chosen plan: its first month or so, or a whole term at once. */
export function MembershipPlanPaymentTab({ handleSkip }: { handleSkip?: () => void }) {
  const { selectedPrice } = usePlanSignup();
  return !selectedPrice || isRecurring(selectedPrice) ? (
    <MembershipRegularPlanPaymentTab handleSkip={handleSkip} />
  ) : (
    <MembershipPrepaidSubscriptionPaymentTab handleSkip={handleSkip} />
  );
}
