import { useAccountDataUnsafeIfNoContextAttendantApp } from '@/attendant/acting-for/accountData';
import { usePayOpenInvoiceAttendantApp } from '@/attendant/acting-for/details/usePayOpenInvoiceAttendantApp';
import { useManageUserSubscriptionActions } from '@/attendant/acting-for/membership/useManageUserSubscriptionActions';
import { useManageVehicleActionsAttendantApp } from '@/attendant/acting-for/membership/useManageVehicleActionsAttendantApp';
import { useEffectiveAccountApproach } from '@/attendant/acting-for/useEffectiveAccountApproach';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useHasManageGaragePermissionsAttendantApp } from '@/attendant/garage/useHasManageGaragePermissionsAttendantApp';
import { useMemberPriceAttendantApp } from '@/attendant/plan-sale/useMemberPriceAttendantApp';
import { useTieredPriceInfoAttendantApp } from '@/attendant/plan-sale/useTieredPriceInfoAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { usePlanRefusal } from '@/attendant/sessions/plan-offers/usePlanRefusal';
import { useIsAccountSharingVisibleGlobal } from '@/features/account-sharing/useIsAccountSharingVisibleGlobal';
import { useAccountApproachGlobal } from '@/features/accounts/useAccountApproachGlobal';
import { usePrimaryAccountHolderNameGlobal } from '@/features/accounts/usePrimaryAccountHolderNameGlobal';
import { useAllowModifyPlan } from '@/features/garage/actions/useAllowModifyPlan';
import { useManageMembershipOptionsGlobal } from '@/features/membership-management/options/useManageMembershipOptionsGlobal';

export function useManageMembershipOptionsAttendantApp() {
  const accountData = useAccountDataUnsafeIfNoContextAttendantApp();
  const { accountUsers, userPrimary, isPrimaryAccountHolder, isEmployee, selectedSubscription } = accountData;
  const { billingStatus, memberPriceId, memberDatabasePriceId } = accountData;
  const { currentVehicle } = useVehicleContextAttendantApp();
  const hasPermission = useHasManageGaragePermissionsAttendantApp();
  const isPlanModifiable = useAllowModifyPlan(accountData);
  const mayBuyPlan = !usePlanRefusal();
  const isSharingVisible = useIsAccountSharingVisibleGlobal({
    ...accountData,
    isActivePrimaryMember: isPrimaryAccountHolder && !!selectedSubscription,
  });
  const getHolderName = usePrimaryAccountHolderNameGlobal(isEmployee);
  const navigation = useAttendantWizardNavigation();

  return useManageMembershipOptionsGlobal({
    accountData,
    billingStatus,
    memberPriceId,
    memberDatabasePriceId,
    currentPlanPriceDisplay: useTieredPriceInfoAttendantApp(useMemberPriceAttendantApp().memberPrice),
    allowedToModifyPlan: hasPermission && isPlanModifiable && mayBuyPlan,
    executeApproach: useAccountApproachGlobal(useEffectiveAccountApproach()),
    selectedVehicleId: currentVehicle?.vehicleId,
    numberOfLinkedAccounts: accountUsers.length,
    primaryAccountHolderName: getHolderName(userPrimary.mobileUser.name ?? ''),
    ...usePayOpenInvoiceAttendantApp(),
    actions: { ...useManageUserSubscriptionActions(), ...useManageVehicleActionsAttendantApp() },

    navToManageLinkedAccounts: isSharingVisible
      ? () => navigation.navigate(EAttendantWizardScreens.AccountSharingHome)
      : undefined,
    navToPlanSignup: () => navigation.navigate(EAttendantWizardScreens.SelectPlan),
    navToPausePlan: () => navigation.navigate(EAttendantWizardScreens.PauseMembership),
    navToCancelPlan: () => navigation.navigate(EAttendantWizardScreens.CancelMembership),
  });
}
