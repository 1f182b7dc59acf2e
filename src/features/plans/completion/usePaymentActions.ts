import { useRoute } from '@react-navigation/native';
import { type MobileUser, useModal } from '@/core';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import type { PlanSignUpParams } from '@/features/plans/sign-up/PlanSignUpParams';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { useFixedPricePromoRemovalWarning } from '@/features/plans/sign-up/useFixedPricePromoRemovalWarning';
import type { PlanCompletion } from './PlanCompletion';
import { type PlanSignupSetup, useCompletePlanSignup } from './useCompletePlanSignup';
import { useCompleteSubscriptionUpgrade } from './useCompleteSubscriptionUpgrade';
import { useOneCompletion } from './useOneCompletion';
import { usePendingTerms } from './usePendingTerms';

interface PaymentActionsSetup extends PlanSignupSetup {
  user?: MobileUser | null;
  /** Takes the customer to the terms. */
  goToAcknowledgement: () => unknown;
  requirePaymentMethod?: boolean;
}

/** Ends a sign-up for a plan that renews itself. */
export function usePaymentActions({
  user,
  goToAcknowledgement,
  requirePaymentMethod = true,
  ...setup
}: PaymentActionsSetup): PlanCompletion {
  const { subscriptionUpgradeDealId }: PlanSignUpParams = useRoute().params ?? {};
  const { selectedProduct, selectedPrice, acceptedCheckoutWarning, setAcceptedCheckoutWarning } = usePlanSignup();
  const { defaultPaymentMethod, updatePaymentMethodBillingZip } = usePaymentMethodsContext();
  const { showError } = useModal();
  const { isPending } = usePendingTerms();
  const confirmPromoRemoval = useFixedPricePromoRemovalWarning(setup.existingSubscription);
  const completePlanSignup = useCompletePlanSignup(setup);
  const completeUpgrade = useCompleteSubscriptionUpgrade(setup);
  const { loading, complete } = useOneCompletion();

  const findPrice = () => {
    if (!selectedProduct || !selectedPrice) {
      showError('Please select a plan before continuing.');
    } else if (requirePaymentMethod && !defaultPaymentMethod) {
      showError('Please add a payment method before purchasing plan.');
    } else {
      return selectedPrice;
    }
  };

  /** Some banks want to know the zip. The others take the card without, so that a failure ends no purchase. */
  const setBillingZip = async () => {
    const zipCode = user?.zip_code__c;
    if (!defaultPaymentMethod || defaultPaymentMethod.billing_details?.address?.postal_code || !zipCode) return;
    await updatePaymentMethodBillingZip(defaultPaymentMethod.id, zipCode);
  };

  const finish = async (signature?: string, acceptedWarning = acceptedCheckoutWarning) => {
    if (subscriptionUpgradeDealId) return completeUpgrade(subscriptionUpgradeDealId, signature);

    const price = findPrice();
    if (!price) return false;
    await setBillingZip();
    const isComplete = await completePlanSignup(price.id, defaultPaymentMethod?.id, signature, acceptedWarning);
    setAcceptedCheckoutWarning(false);
    return isComplete;
  };

  return {
    loading,
    completePaymentScreenStep: () =>
      complete(async () => {
        if (!subscriptionUpgradeDealId) {
          const price = findPrice();
          if (!price || !(await confirmPromoRemoval(price))) return false;
          setAcceptedCheckoutWarning(true);
        }
        if (!isPending) return finish(undefined, true);
        goToAcknowledgement();
        return false;
      }),
    completeAcknowledgementScreenStep: (signature, acceptedWarning) =>
      complete(() => finish(signature, acceptedWarning)),
  };
}
