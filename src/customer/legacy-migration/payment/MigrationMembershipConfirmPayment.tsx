import { EConfigurableText } from '@/common';
import { EkLoadingScreen, useConfigurableText } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import { useGarageContext } from '@/features/garage/GarageContext';
import {
  useMigrationMembershipBillingCycleAnchor,
  useMigrationMembershipFoundBillingCycleAnchorDateString,
  useMigrationMembershipProductPrice,
} from '@/features/legacy-migration/found-plan/billingOfPlan';
import { MigrationConfirmPrepaidPlanPageGlobal } from '@/features/legacy-migration/found-plan/MigrationConfirmPrepaidPlanPageGlobal';
import { MigrationLayout } from '@/features/legacy-migration/layout/MigrationLayout';
import { MigrationLayoutHeader } from '@/features/legacy-migration/layout/MigrationLayoutHeader';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import { withMigrationPosPlan } from '@/features/legacy-migration/withMigrationPosPlan';
import { PlanSignupProvider } from '@/features/plans/sign-up/PlanSignupProvider';
import { useProductsContext } from '@/features/products/ProductsContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { ZudContainer } from '@/ui';
import { MigrationConfirmPrepaidPlanFooter } from './MigrationConfirmPrepaidPlanFooter';
import { MigrationMembershipConfirmPaymentForm } from './MigrationMembershipConfirmPaymentForm';

/** The last look at what the plan becomes. What was paid in the earlier system for a term isn't paid again. */
export const MigrationMembershipConfirmPayment = withMigrationPosPlan(EMigrationScreens.ConfirmPayment, ConfirmPayment);

function ConfirmPayment({ posPlan }: { posPlan: PosPlan }) {
  const { productsForCurrentUser, productsKeyedById } = useProductsContext();
  const { isChargePerVehicleMulti } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  const { price } = useMigrationMembershipProductPrice({ plan: posPlan });
  const billingCycleAnchor = useMigrationMembershipBillingCycleAnchor({ plan: posPlan, membershipProductPrice: price });
  const { billingCycleAnchorDateString } = useMigrationMembershipFoundBillingCycleAnchorDateString({
    billingCycleAnchor,
  });

  if (!price) {
    return (
      <SomethingWentWrongScreen customText="We cannot find your plan. Please contact an admin for additional support." />
    );
  }
  // The vehicle was only just added, and is on its way into the garage.
  if (isChargePerVehicleMulti && !selectedVehicle) return <EkLoadingScreen />;
  return (
    <PlanSignupProvider
      acknowledgmentKey="NONE"
      initialPrice={price}
      initialProduct={productsKeyedById[price.product_id]}
      initialProducts={productsForCurrentUser ?? []}
    >
      {posPlan.is_prepaid_plan ? (
        <MigrationLayout
          content={
            <>
              <PrepaidHeader cancelDate={billingCycleAnchorDateString} />
              <MigrationConfirmPrepaidPlanPageGlobal
                planName={productsKeyedById[price.product_id]?.name}
                billingCycleAnchorDate={billingCycleAnchorDateString}
              />
            </>
          }
          footer={<MigrationConfirmPrepaidPlanFooter posPlan={posPlan} priceId={price.id} />}
        />
      ) : (
        // The checkout scrolls by itself, above its own button.
        <ZudContainer flex={1}>
          <RegularHeader />
          <ZudContainer flex={1}>
            <MigrationMembershipConfirmPaymentForm posPlan={posPlan} billingCycleAnchor={billingCycleAnchor} />
          </ZudContainer>
        </ZudContainer>
      )}
    </PlanSignupProvider>
  );
}

const HEADER = 'Final Step';
const SUBHEADER = 'Please confirm your plan and update your payment information';

function RegularHeader() {
  const text = useConfigurableText();
  return (
    <MigrationLayoutHeader
      header={text(EConfigurableText.PosMigrationConfirmPaymentHeader, HEADER, 'mayBeEmpty')}
      subheader={text(EConfigurableText.PosMigrationConfirmPaymentSubheader, SUBHEADER, 'mayBeEmpty')}
    />
  );
}

function PrepaidHeader({ cancelDate }: { cancelDate: string }) {
  const text = useConfigurableText();
  return (
    <MigrationLayoutHeader
      header={text(EConfigurableText.PosMigrationConfirmPrepaidPlanHeader, HEADER, 'mayBeEmpty')}
      subheader={text(EConfigurableText.PosMigrationConfirmPrepaidPlanSubheader, SUBHEADER, 'mayBeEmpty').replace(
        '[cancelDate]',
        cancelDate,
      )}
    />
  );
}
