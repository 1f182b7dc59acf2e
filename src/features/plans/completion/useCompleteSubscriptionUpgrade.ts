import { EEndpointType } from '@/common';
import { delayRestart, ErrorUtility, useApi, useModal } from '@/core';
import { useMemberContext } from '@/features/plans/membership/MemberContext';
import { goOn } from '@/features/plans/sign-up/goOn';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import type { PlanSignupSetup } from './useCompletePlanSignup';
import { usePendingTerms } from './usePendingTerms';

/** Moves a member to the plan that a deal offers them. The server knows what it costs, and takes it. */
export function useCompleteSubscriptionUpgrade({
  vehicleId,
  refresh,
  handleOnCompleteNav,
}: Pick<PlanSignupSetup, 'vehicleId' | 'refresh' | 'handleOnCompleteNav'>) {
  const { post } = useApi(EEndpointType.User, 'deals');
  const { selectedPrice } = usePlanSignup();
  const { memberDatabasePriceId } = useMemberContext();
  const { showError } = useModal();
  const { acceptIfPending } = usePendingTerms();

  return async (dealId: string, signature?: string): Promise<boolean> => {
    if (!selectedPrice || !vehicleId) {
      showError('Missing required information for subscription upgrade.');
      return false;
    }

    const upgrade = async () => {
      // An earlier attempt has succeeded, and only its answer was lost.
      if (memberDatabasePriceId === selectedPrice.id) return true;
      await acceptIfPending(signature);
      const change = { dealId, vehicleId, newPriceId: selectedPrice.id };
      const answer = await post<{ success?: boolean } | undefined>('complete-subscription-upgrade-deal', change);
      if (!answer?.success) showError('Failed to complete subscription upgrade. Please try again.');
      return !!answer?.success;
    };
    const fail = async (error: unknown) => {
      ErrorUtility.captureError(error);
      // The next attempt needs to know whether this one has changed the plan.
      await goOn(refresh);
      showError('An error occurred while upgrading your subscription. Please try again.');
      return false;
    };
    if (!(await delayRestart(upgrade()).catch(fail))) return false;

    await goOn(refresh);
    await goOn(handleOnCompleteNav);
    return true;
  };
}
