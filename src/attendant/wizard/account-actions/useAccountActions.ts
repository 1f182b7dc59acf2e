import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useAttendantWizardNavHelpers } from '@/attendant/acting-for/useAttendantWizardNavHelpers';
import { useShowMigrationMenuOptionAttendantApp } from '@/attendant/acting-for/useShowMigrationMenuOptionAttendantApp';
import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useManageVehicleNavActionsAttendantApp } from '@/attendant/routes/useManageVehicleNavActionsAttendantApp';
import { usePlanRefusal } from '@/attendant/sessions/plan-offers/usePlanRefusal';
import { usePlanRefusalText } from '@/attendant/sessions/plan-offers/usePlanRefusalText';
import { EConfigurableText, EZudUserLegacyMigrationStatusId } from '@/common';
import { TEST_IDS, useBrandingContext, useConfigurableText, useModal } from '@/core';
import { ESelectMode } from '@/features/garage/ESelectMode';
import { useZudLegacyMigrationEndPointsGlobal } from '@/features/legacy-migration/useZudLegacyMigrationEndPointsGlobal';
import { useLocationContext } from '@/features/locations/LocationContext';

const { GiftCards, MigrateMemberLookup, SelectPlan, ZudLegacyMigrator } = EAttendantWizardScreens;

/** The buttons for a customer, as their account and the tenant allow. The first is the main one. */
export function useAccountActions() {
  const { attendantModeConfiguration: settings } = useBrandingContext();
  const { currentLocation } = useLocationContext();
  const { isPrimaryAccountHolder, isChargePerVehicleMulti, isChargePerVehicleSingle } =
    useAccountDataNullableAttendantApp();
  const { vehicleId, setVehicleId } = useVehicleContextAttendantApp();
  const mayBuyPlan = !usePlanRefusal({ isForOtherCar: true });
  const showsMigration = useShowMigrationMenuOptionAttendantApp();
  const { mayMigrate, migrate } = useMigrate();
  const text = useConfigurableText();
  const navigation = useAttendantWizardNavigation();
  const { goToGarage, goToManageMembership } = useAttendantWizardNavHelpers();
  const { navToTransfer } = useManageVehicleNavActionsAttendantApp();

  const actions = [
    {
      label: 'Start a Wash',
      testID: TEST_IDS.AccountActionsScreen_EkButton_StartWash,
      isShown: true,
      onPress: () => goToGarage(ESelectMode.Wash),
    },
    {
      label: 'Manage Membership',
      testID: TEST_IDS.AccountActionsScreen_EkButton_ManageMembership,
      isShown: isPrimaryAccountHolder,
      onPress: goToManageMembership,
    },
    {
      label: 'Add New Vehicle & Plan',
      testID: TEST_IDS.AccountActionsScreen_EkButton_AddVehiclePlan,
      isShown:
        isChargePerVehicleMulti &&
        mayBuyPlan &&
        settings?.show_add_vehicle_and_plan_on_account_actions &&
        currentLocation?.attendant_mode_sales_enabled,
      onPress() {
        setVehicleId(null);
        navigation.navigate(SelectPlan);
      },
    },
    {
      label: 'Modify Vehicle',
      testID: TEST_IDS.AccountActionsScreen_EkButton_AddVehiclePlan,
      isShown: isChargePerVehicleSingle && isPrimaryAccountHolder && vehicleId,
      onPress: navToTransfer,
    },
    {
      label: text(EConfigurableText.AmAccountActionsMigrateLegacyMembershipButtonLabel, 'Migrate Legacy Membership'),
      isShown: showsMigration && mayMigrate,
      onPress: migrate,
    },
    {
      label: 'Purchase Gift Card',
      isShown: settings?.allow_gift_card_sales,
      onPress: () => navigation.navigate(GiftCards, { screen: 'Home' }),
    },
  ];
  return actions.filter(({ isShown }) => isShown).map(({ isShown: _, ...action }) => action);
}

/** The platform's own customers of before are taken over as a whole; of all others the plan is looked for. */
function useMigrate() {
  const { checkCanMigrate } = useZudLegacyMigrationEndPointsGlobal();
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  const remember = useStillServed();
  const navigation = useAttendantWizardNavigation();
  const { showError } = useModal();
  const status = impersonatedUserZudContext?.mobileUser.zud_user_legacy_migration_status_id;
  const isWaiting = status === EZudUserLegacyMigrationStatusId.NOT_MIGRATED;
  const refusal = usePlanRefusalText({ isForOtherCar: true });

  const migrate = async () => {
    const isStillServed = remember();
    const canMigrate = isWaiting && (await checkCanMigrate().catch(() => undefined));
    if (!isStillServed() || !navigation.isFocused()) return;
    if (canMigrate === true) navigation.navigate(ZudLegacyMigrator);
    // Where that can't be found out, the lookup still helps whoever may buy a plan.
    else if (!refusal) navigation.navigate(MigrateMemberLookup);
    else showError(canMigrate === false ? refusal : 'We could not look for an earlier membership. Please try again.');
  };

  return { mayMigrate: !usePlanRefusal({ isForOtherCar: true, isMovedByServer: isWaiting }), migrate };
}
