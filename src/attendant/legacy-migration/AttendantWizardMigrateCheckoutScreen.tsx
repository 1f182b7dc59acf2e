import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { AttendantWizardPlanSignupPayment } from '@/attendant/plan-sale/checkout/AttendantWizardPlanSignupPayment';
import { useCompletePlanSignupWithAttendantWizard } from '@/attendant/plan-sale/completion/useCompletePlanSignupWithAttendantWizard';
import { forPlanBuyer } from '@/attendant/plan-sale/forPlanBuyer';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import {
  useMigrationMembershipBillingCycleAnchor,
  useMigrationMembershipFoundBillingCycleAnchorDateString,
  useMigrationMembershipProductPrice,
} from '@/features/legacy-migration/found-plan/billingOfPlan';
import { MigrationConfirmPrepaidPlanPageGlobal } from '@/features/legacy-migration/found-plan/MigrationConfirmPrepaidPlanPageGlobal';
import { MigrationLayoutContent } from '@/features/legacy-migration/layout/MigrationLayoutContent';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import { withMigrationPosPlan } from '@/features/legacy-migration/withMigrationPosPlan';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { ZudButtonWide, ZudScrollContainer } from '@/ui';

/** The last look at what an earlier plan becomes. What was paid for a term isn't paid again. */
export const AttendantWizardMigrateCheckoutScreen = forPlanBuyer(
  withMigrationPosPlan('MigrateCheckout', MigrateCheckout),
);

function MigrateCheckout({ posPlan }: { posPlan: PosPlan }) {
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  const { selectedProduct } = usePlanSignup();
  const completion = useCompletePlanSignupWithAttendantWizard(
    impersonatedUserZudContext?.mobileUser,
    posPlan.pos_plan_id,
  );
  const { price } = useMigrationMembershipProductPrice({ plan: posPlan });
  const billingCycleAnchor = useMigrationMembershipBillingCycleAnchor({ plan: posPlan, membershipProductPrice: price });
  const { billingCycleAnchorDateString } = useMigrationMembershipFoundBillingCycleAnchorDateString({
    billingCycleAnchor,
  });

  if (!posPlan.is_prepaid_plan) {
    return (
      <AttendantWizardPlanSignupPayment
        completion={completion}
        billingCycleAnchor={billingCycleAnchor}
        isMigrationPayment
      />
    );
  }
  return (
    <AttendantWizardLayout
      footerContent={
        <ZudButtonWide
          buttonType="filled"
          colorType="accent"
          label="Checkout"
          loading={completion.loading}
          disabled={completion.loading}
          onPress={completion.completePaymentScreenStep}
        />
      }
    >
      <ZudScrollContainer>
        <MigrationLayoutContent>
          <MigrationConfirmPrepaidPlanPageGlobal
            planName={selectedProduct?.name}
            billingCycleAnchorDate={billingCycleAnchorDateString}
          />
        </MigrationLayoutContent>
      </ZudScrollContainer>
    </AttendantWizardLayout>
  );
}
