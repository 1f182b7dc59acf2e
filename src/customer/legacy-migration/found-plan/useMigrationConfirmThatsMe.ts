import { useMigrationNavigationHelpers } from '@/customer/legacy-migration/useMigrationNavigationHelpers';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import type { MigrationParamList } from '@/customer/routes/MigrationParamList';
import { useMigrationNavigation } from '@/customer/routes/stackNavigations';
import { useMigrationContext } from '@/features/legacy-migration/MigrationContext';
import { isPlanFound, type PosPlanId } from '@/features/legacy-migration/PosPlan';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { useOneAtATime } from '@/ui';
import { useMigrateCustomerCustomerApp } from './useMigrateCustomerCustomerApp';

type Plate = Omit<MigrationParamList[EMigrationScreens.AddVehicles], 'posPlanId'>;

/** Takes a member's word that the plan is theirs. Whoever has no card here gets those of the earlier system. */
export function useMigrationConfirmThatsMe() {
  const { migratedPlanData } = useMigrationContext();
  const { userPaymentMethods } = usePaymentMethodsContext();
  const migrateCustomer = useMigrateCustomerCustomerApp();
  const { navToScreen } = useMigrationNavigationHelpers();
  const { isFocused } = useMigrationNavigation();
  const { isBusy, run } = useOneAtATime();

  const claim = async (posPlanId: PosPlanId, plate: Plate) => {
    if (!isPlanFound(migratedPlanData)) return;
    if (!userPaymentMethods?.length) await migrateCustomer(migratedPlanData.plan.id);
    // Nobody who has gone back meanwhile is taken along.
    if (isFocused()) navToScreen(EMigrationScreens.AddVehicles, { posPlanId, ...plate });
  };

  return {
    confirmThatsMe: (posPlanId: PosPlanId, plate: Plate) => run(() => claim(posPlanId, plate)),
    loading: isBusy,
  };
}
