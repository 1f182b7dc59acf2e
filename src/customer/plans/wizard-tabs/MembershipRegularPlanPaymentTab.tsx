import { useRoute } from '@react-navigation/native';
import { PaymentScreenCustomerApp } from '@/customer/plans/PaymentScreenCustomerApp';
import { useCompletePlanSignupWithPlanWizard } from '@/customer/plans/wizard/useCompletePlanSignupWithPlanWizard';
import { useTieredPriceInfoCustomerApp } from '@/customer/products/useTieredPriceInfoCustomerApp';
import { useUserContext } from '@/customer/user/UserContext';
import { useCaptureCard } from '@/features/card-reader/useCaptureCard';
import type { PlanSignUpParams } from '@/features/plans/sign-up/PlanSignUpParams';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';

export function MembershipRegularPlanPaymentTab({ handleSkip }: { handleSkip?: () => void }) {
  const { dealCode, subscriptionUpgradeDealId }: PlanSignUpParams = useRoute().params ?? {};
  const { currentMobileUser } = useUserContext();
  const { selectedPrice } = usePlanSignup();
  const { completePaymentScreenStep } = useCompletePlanSignupWithPlanWizard(currentMobileUser, handleSkip);

  return (
    <PaymentScreenCustomerApp
      priceInfo={useTieredPriceInfoCustomerApp(selectedPrice)}
      onCancel={handleSkip}
      processPaymentAction={completePaymentScreenStep}
      addCardAction={useCaptureCard()}
      dealCode={dealCode}
      isSubscriptionUpgradeDeal={!!subscriptionUpgradeDealId}
    />
  );
}
