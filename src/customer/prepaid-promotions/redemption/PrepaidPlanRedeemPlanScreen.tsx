import { type RouteProp, useRoute } from '@react-navigation/native';
import { EAcknowledgmentKey } from '@/common';
import { EkLoadingScreen } from '@/core';
import { PlansOutOfReach } from '@/customer/plans/wizard/PlansOutOfReach';
import { useCanChoosePlans } from '@/customer/plans/wizard/useCanChoosePlans';
import type { EPrepaidPromotionScreen, PrepaidPromotionsParamList } from '@/customer/routes/PrepaidPromotionsParamList';
import { PlanSignupProvider } from '@/features/plans/sign-up/PlanSignupProvider';
import { useProductsContext } from '@/features/products/ProductsContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { PrepaidPlanRedeemPlanScreenContent } from './PrepaidPlanRedeemPlanScreenContent';

/** Begins a plan that has been paid in advance. */
export function PrepaidPlanRedeemPlanScreen() {
  const { params } = useRoute<RouteProp<PrepaidPromotionsParamList, EPrepaidPromotionScreen.RedeemPlan>>();
  // A link may leave the parameters out.
  const { prepaidPlanId, priceId, duration = 0 } = params ?? {};
  const { productsForCurrentUser, findPriceById, findPriceProduct, loading, refresh } = useProductsContext();
  const canChoosePlans = useCanChoosePlans();

  if (!priceId) return <SomethingWentWrongScreen customText="Missing price for plan activation" />;
  if (!prepaidPlanId) return <SomethingWentWrongScreen customText="Missing prepaid plan id for activation" />;
  if (!canChoosePlans) return <PlansOutOfReach />;
  if (!productsForCurrentUser) {
    return loading ? (
      <EkLoadingScreen />
    ) : (
      <SomethingWentWrongScreen customText="Missing products for user" retry={refresh} />
    );
  }

  const product = findPriceProduct(priceId);
  return (
    <PlanSignupProvider
      initialProducts={productsForCurrentUser}
      initialPrice={findPriceById(priceId)}
      initialProduct={product}
      acknowledgmentKey={EAcknowledgmentKey.SelfSignUp}
    >
      <PrepaidPlanRedeemPlanScreenContent
        prepaidPlanId={prepaidPlanId}
        priceId={priceId}
        planName={product?.name ?? ''}
        duration={duration}
      />
    </PlanSignupProvider>
  );
}
