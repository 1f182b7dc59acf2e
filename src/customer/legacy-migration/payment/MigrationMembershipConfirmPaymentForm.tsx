import { EEndpointType, EkLoadingScreen, useApi, useFetchDataByKey } from '@/core';
import { PaymentScreenCustomerApp } from '@/customer/plans/PaymentScreenCustomerApp';
import { useTieredPriceInfoCustomerApp } from '@/customer/products/useTieredPriceInfoCustomerApp';
import { useCaptureCard } from '@/features/card-reader/useCaptureCard';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { useMigrationCreateSubscriptionCustomerApp } from './useMigrationCreateSubscriptionCustomerApp';

interface ConfirmPaymentFormProps {
  posPlan: PosPlan;
  /** Up to when the member has paid. */
  billingCycleAnchor?: number;
}

/** The checkout of a plan that renews itself. */
export function MigrationMembershipConfirmPaymentForm({ posPlan, billingCycleAnchor }: ConfirmPaymentFormProps) {
  const { selectedPrice } = usePlanSignup();
  const { defaultPaymentMethod } = usePaymentMethodsContext();
  const { createSubscription } = useMigrationCreateSubscriptionCustomerApp(posPlan, defaultPaymentMethod);
  const priceInfo = useTieredPriceInfoCustomerApp(selectedPrice);
  const addCardAction = useCaptureCard();
  const { post } = useApi(EEndpointType.User, 'pos-migration');
  // Without an answer the taxes are those of the closest site.
  const { data: taxes, loading } = useFetchDataByKey(posPlan.id, posPlanImportedId =>
    post<TaxLocation | undefined>('resolve-migration-tax-location', { posPlanImportedId }),
  );

  if (loading) return <EkLoadingScreen />;
  return (
    <PaymentScreenCustomerApp
      processPaymentAction={createSubscription}
      billingCycleAnchor={billingCycleAnchor}
      priceInfo={priceInfo}
      locationOverrideId={taxes?.migrationLocationExternalId}
      addCardAction={addCardAction}
      confirmText="Continue"
      isMigrationPayment
    />
  );
}

interface TaxLocation {
  migrationLocationExternalId?: string | null;
}
