import { use } from 'react';
import { usePrimaryAccountHolderNameCustomerApp } from '@/customer/account-sharing/usePrimaryAccountHolderNameCustomerApp';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useGarageModificationHelpersCustomerApp } from '@/customer/garage/actions/useGarageModificationHelpersCustomerApp';
import { usePayOpenInvoiceCustomerApp } from '@/customer/garage/actions/usePayOpenInvoiceCustomerApp';
import { useHasManageGaragePermissionsCustomerApp } from '@/customer/garage/useHasManageGaragePermissionsCustomerApp';
import { useAccountUserManager } from '@/customer/memberships/AccountUserManagerContext';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { useAccountApproachCustomerApp } from '@/customer/plans/useAccountApproachCustomerApp';
import { useTieredPriceInfoCustomerApp } from '@/customer/products/useTieredPriceInfoCustomerApp';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useNavigateToUserSettingsCustomerApp } from '@/customer/routes/useNavigateToUserSettingsCustomerApp';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useIsAccountSharingVisibleGlobal } from '@/features/account-sharing/useIsAccountSharingVisibleGlobal';
import { EBillingStatus } from '@/features/accounts/EBillingStatus';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useManageMembershipOptionsGlobal } from '@/features/membership-management/options/useManageMembershipOptionsGlobal';
import { useProductsContext } from '@/features/products/ProductsContext';
import { EUserSettingsScreens } from '@/ui';

export function useManageMembershipOptionsCustomerApp() {
  const accountData = useAccountData();
  const { accountUsers, userPrimary, isPrimaryAccountHolder, isChargePerUser } = accountData;
  const { billingStatus, memberPriceId, memberDatabasePriceId } = useMemberContext();
  const { findPriceById } = useProductsContext();
  const navigation = useRootNavigation();
  const { navToUserSettings } = useNavigateToUserSettingsCustomerApp();
  const isSharingVisible = useIsAccountSharingVisibleGlobal({
    ...accountData,
    isActivePrimaryMember: billingStatus !== EBillingStatus.None && isPrimaryAccountHolder,
  });
  const getHolderName = usePrimaryAccountHolderNameCustomerApp();
  const hasPermission = useHasManageGaragePermissionsCustomerApp();
  const { allowedToModifyPlan } = useGarageModificationHelpersCustomerApp();

  return useManageMembershipOptionsGlobal({
    accountData,
    billingStatus,
    memberPriceId,
    memberDatabasePriceId,
    currentPlanPriceDisplay: useTieredPriceInfoCustomerApp(findPriceById(memberPriceId)),
    allowedToModifyPlan: hasPermission && allowedToModifyPlan,
    executeApproach: useAccountApproachCustomerApp(),
    selectedVehicleId: useGarageContext().selectedVehicle?.id,
    numberOfLinkedAccounts: accountUsers.length,
    primaryAccountHolderName: getHolderName(userPrimary.mobileUser.name ?? ''),
    ...usePayOpenInvoiceCustomerApp(),
    actions: { ...useAccountUserManager(), ...use(AccountVehicleManagerContext) },

    navToManageLinkedAccounts: isSharingVisible
      ? () => navToUserSettings({ screen: EUserSettingsScreens.LinkedAccounts, params: undefined })
      : undefined,
    navToPlanSignup: () =>
      navigation.navigate(ERootScreens.PlanRoot, {
        screen: 'Plan Sign Up',
        params: { skipVehicleSelection: !isChargePerUser },
      }),
    navToPausePlan: () => navigation.navigate(ERootScreens.PlanRoot, { screen: 'PausePlan' }),
    navToCancelPlan: () => navigation.navigate(ERootScreens.PlanRoot, { screen: 'Plan Cancellation' }),
  });
}
