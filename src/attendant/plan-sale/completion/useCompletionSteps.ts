import { useRef } from 'react';
import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import type { PosPlanId } from '@/features/legacy-migration/PosPlan';
import type { PlanCompletion } from '@/features/plans/completion/PlanCompletion';
import { useAnswerOffers } from './useAnswerOffers';
import { useCompleteAttendantWizardNav } from './useCompleteAttendantWizardNav';
import { useOpenAfterPurchase } from './useOpenAfterPurchase';

/**
 * What happens around a purchase at the lane, whatever kind of plan is bought. Whoever is served when it's done is led on
 * only if it was their purchase.
 */
export function useCompletionSteps(posPlanId?: PosPlanId | null) {
  const remember = useStillServed('signup');
  const isStillServed = useRef<() => boolean>(() => true);
  const openInWizard = useOpenInWizard();
  const { openAfterPurchase } = useOpenAfterPurchase();
  const goToNext = useCompleteAttendantWizardNav(posPlanId);
  const answerOffers = useAnswerOffers();

  const watch =
    <Values extends unknown[]>(complete: (...values: Values) => Promise<boolean>) =>
    async (...values: Values) => {
      isStillServed.current = remember();
      const isBought = await complete(...values);
      // What comes along from the earlier system was no offer.
      if (isBought && !posPlanId) await answerOffers();
      return isBought;
    };

  return {
    steps: {
      goToAcknowledgement: () => openInWizard(EAttendantWizardScreens.Signature, { posPlanId }),
      handleOnCompleteNav: () => goToNext(isStillServed.current),
    },
    goToRfidScreen() {
      if (isStillServed.current()) openAfterPurchase(EAttendantWizardScreens.SetRFID, { posPlanId });
    },
    /** Around the two ways to complete it. */
    watchCompletion: ({ loading, ...ways }: PlanCompletion): PlanCompletion => ({
      loading,
      completePaymentScreenStep: watch(ways.completePaymentScreenStep),
      completeAcknowledgementScreenStep: watch(ways.completeAcknowledgementScreenStep),
    }),
  };
}
