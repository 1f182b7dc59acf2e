import { useRoute } from '@react-navigation/native';
import { use } from 'react';
import { EEndpointType } from '@/common';
import { ApiContext, delayRestart, ErrorUtility, USE_DEFAULT_ACCOUNT_HEADER, useApi, useModal } from '@/core';
import { goOn } from '@/features/checkout/paying/goOn';
import { getPaymentMessage } from '@/features/checkout/paying/PaymentNotice';
import { PROMO_CODE_ERROR } from '@/features/checkout/paying/paymentErrors';
import { buyOnce } from '@/features/memberships/buyOnce';
import { getPlan } from '@/features/memberships/heldPlan';
import { useAccountChangeApi } from '@/features/memberships/useAccountChangeApi';
import type { PlanSignUpParams } from '@/features/plans/sign-up/PlanSignUpParams';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { useApplyPromoCodeToChange } from '@/features/plans/sign-up/useApplyPromoCodeToChange';
import type { PlanSignupSetup } from './useCompletePlanSignup';
import { usePendingTerms } from './usePendingTerms';

/** Moves a member to the plan that a deal offers them. The server knows what it costs, and takes it. */
export function useCompleteSubscriptionUpgrade({
  vehicleId,
  existingSubscription,
  memberDatabasePriceId,
  applyPromoCode,
  refresh,
  handleOnCompleteNav,
}: Pick<
  PlanSignupSetup,
  'vehicleId' | 'existingSubscription' | 'memberDatabasePriceId' | 'applyPromoCode' | 'refresh' | 'handleOnCompleteNav'
>) {
  const { dealCode }: PlanSignUpParams = useRoute().params ?? {};
  const { post } = useApi(EEndpointType.User, 'deals');
  const { accountIdHeader = USE_DEFAULT_ACCOUNT_HEADER } = use(ApiContext);
  const { getAccount } = useAccountChangeApi();
  const { selectedPrice, promoCode } = usePlanSignup();
  const applyToChange = useApplyPromoCodeToChange({ applyPromoCode });
  const { showError } = useModal();
  const { acceptIfPending } = usePendingTerms();

  return async (dealId: string, signature?: string): Promise<boolean> => {
    if (!selectedPrice || !vehicleId) {
      showError('Missing required information for subscription upgrade.');
      return false;
    }

    const upgrade = async () => {
      // An earlier attempt has succeeded.
      if (memberDatabasePriceId === selectedPrice.id) return true;
      await acceptIfPending(signature);
      const change = { dealId, vehicleId, newPriceId: selectedPrice.id };
      const answer = await buyOnce<{ success?: boolean } | undefined>(`deal ${dealId} ${vehicleId}`, {
        send: () => post('complete-subscription-upgrade-deal', change),
        async find() {
          const { priceId } = getPlan(await getAccount(accountIdHeader), vehicleId);
          return priceId === selectedPrice.id && { success: true };
        },
      });
      if (!answer?.success) showError('Failed to complete subscription upgrade. Please try again.');
      return !!answer?.success;
    };
    const fail = async (error: unknown) => {
      ErrorUtility.captureError(error);
      // The next attempt needs to know whether this one has changed the plan.
      await goOn(refresh);
      showError(getPaymentMessage(error, 'An error occurred while upgrading your subscription. Please try again.'));
      return false;
    };
    if (!(await delayRestart(upgrade()).catch(fail))) return false;

    // The deal's own code is part of the deal.
    const isFurtherCode = promoCode?.code.toUpperCase() !== dealCode?.toUpperCase();
    const hasPromoCode =
      !promoCode ||
      !isFurtherCode ||
      !existingSubscription ||
      (await applyToChange(existingSubscription.id, promoCode));
    await goOn(refresh);
    await goOn(handleOnCompleteNav);
    if (!hasPromoCode) showError(PROMO_CODE_ERROR);
    return true;
  };
}
