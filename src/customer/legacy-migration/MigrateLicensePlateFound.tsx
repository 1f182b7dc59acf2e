import { useEffect, useEffectEvent } from 'react';
import { EFindPlanResultStatus } from '@/common';
import { useMigrationGlobalContextCustomerApp } from '@/customer/garage/migration/MigrationGlobalContextCustomerApp';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { MigrateLicensePlateFoundLayout } from '@/features/legacy-migration/plate-match/MigrateLicensePlateFoundLayout';

/** Stands between a new vehicle and the garage when its plate has a membership in the earlier point-of-sale system. */
export function MigrateLicensePlateFound() {
  const { migratedPlanData, setMigratedPlanData, setPendingVehicleDetailsFromGarageAdd } =
    useMigrationGlobalContextCustomerApp();
  const navigation = useRootNavigation();

  const navToMembershipFound = () => {
    if (migratedPlanData?.status !== EFindPlanResultStatus.Success) return;
    navigation.navigate(ERootScreens.MigrateExistingPlanRoot, {
      screen: EMigrationScreens.MembershipFound,
      params: { posPlanId: migratedPlanData.plan.pos_plan_id },
    });
  };

  // However the offer ends, the next car gets neither this plan nor these details.
  const forget = useEffectEvent(() => {
    setMigratedPlanData();
    setPendingVehicleDetailsFromGarageAdd();
  });
  useEffect(() => () => forget(), []);

  return <MigrateLicensePlateFoundLayout navToMembershipFound={navToMembershipFound} goBack={navigation.goBack} />;
}
