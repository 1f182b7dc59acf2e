import { useBrandingContext, useUserImpersonation } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useMigrationGlobalContextCustomerApp } from '@/customer/garage/migration/MigrationGlobalContextCustomerApp';
import { usePlanPaymentSetupCustomerApp } from '@/customer/plans/usePlanPaymentSetupCustomerApp';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { EResponseStatus } from '@/features/accounts/EResponseStatus';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import type { PaymentMethod } from '@/features/payment-methods/PaymentMethodsContext';
import type { PlanPurchase } from '@/features/plans/sign-up/ProcessPayment';
import { useProcessPlanSignupPaymentGlobal } from '@/features/plans/sign-up/useProcessPlanSignupPaymentGlobal';
import { resetToOnly } from '@/ui';

/** Makes a plan of the earlier system a membership on the platform, and goes on from there. */
export function useMigrationCreateSubscriptionCustomerApp(posPlan: PosPlan, defaultPaymentMethod?: PaymentMethod) {
  const leadOn = useLeadOn();
  const { processPayment } = useProcessPlanSignupPaymentGlobal(usePlanPaymentSetupCustomerApp());

  return {
    /** The customer has seen what went wrong when it fails. */
    async createSubscription(purchase: PlanPurchase) {
      const result = await processPayment(
        { ...purchase, posPlanId: posPlan.pos_plan_id, paymentMethodId: defaultPaymentMethod?.id },
        { collectCardFirst: !posPlan.is_prepaid_plan },
      );
      if (result?.status !== EResponseStatus.Paid) {
        throw new Error(`Unhandled migration payment response status: '${result?.status ?? ''}'`);
      }
      await leadOn();
      return true;
    },
  };
}

/** Where customers find themselves when they are members. */
function useLeadOn() {
  const { isChargePerVehicleMulti } = useAccountData();
  const { impersonatingUserId } = useUserImpersonation();
  const { attendantModeConfiguration } = useBrandingContext();
  const { refreshIsUserMigrated, migrationGuardComplete, setMigrationGuardComplete } =
    useMigrationGlobalContextCustomerApp();
  const navigation = useRootNavigation();

  return async () => {
    const additionalPlans = await refreshIsUserMigrated();
    const offersMore = attendantModeConfiguration?.show_additional_plans_after_migration && additionalPlans.length > 0;

    if (isChargePerVehicleMulti && (!impersonatingUserId || offersMore)) {
      // Nothing leads back to a payment that was made.
      navigation.dispatch(resetToOnly(EMigrationScreens.MigrationComplete));
    } else if (migrationGuardComplete) {
      const params = { autoSelectWashService: false, washTypeId: undefined };
      navigation.navigate(ERootScreens.Root, { screen: 'Wash', params: { screen: 'Initial', params, pop: true } });
    } else {
      setMigrationGuardComplete(true);
    }
  };
}
