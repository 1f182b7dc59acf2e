import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';

/** The terms of the plans, as far as the customer has yet to accept them. */
export function usePendingTerms() {
  const { acknowledgment, accepted, acceptAcknowledgment } = usePlanSignup().planAcknowledgmentData;
  const isPending = !!acknowledgment && !accepted;
  return {
    isPending,
    acceptIfPending: async (signature?: string) => {
      if (isPending) await acceptAcknowledgment(signature);
    },
  };
}
