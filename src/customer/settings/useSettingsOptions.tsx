import { useBrandingContext, useZudTheme } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { EBillingStatus } from '@/features/accounts/EBillingStatus';
import { useAttendantModePersonalAccountWarning } from '@/features/accounts/useAttendantModePersonalAccountWarning';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { EUserSettingsScreens, Icon, type OptionsListOption } from '@/ui';
import { DeleteAccountModal } from './DeleteAccountModal';
import { useConfirmPasswordChange } from './useConfirmPasswordChange';
import { useDeleteAccount } from './useDeleteAccount';

/** What this user can change, in the order of the list. */
export function useSettingsOptions() {
  const { isFleet, isPrimaryAccountHolder } = useAccountData();
  const { info } = useBrandingContext();
  const { colors } = useZudTheme();
  const { isOverdue, openMembership } = useOpenMembership();
  const confirmPasswordChange = useConfirmPasswordChange();
  const { tryAndDeleteAccount, ...deletion } = useDeleteAccount();
  const navigation = useRootNavigation();
  const open = (screen: EUserSettingsScreens) => () =>
    navigation.navigate(ERootScreens.UserSettings, { screen, params: undefined });

  const options: (OptionsListOption | false | null | undefined)[] = [
    !isFleet && {
      label: 'Manage Membership',
      iconLeft: 'car-wash',
      additionalContent: isOverdue && (
        <Icon name="alert-circle" accessibilityLabel="Payment overdue" size={22} iconColor={colors.error} />
      ),
      action: openMembership,
    },
    {
      label: 'Manage Payment Methods',
      iconLeft: 'credit-card-outline',
      action: open(EUserSettingsScreens.ManagePaymentMethods),
    },
    isPrimaryAccountHolder && {
      label: 'View Payment History',
      iconLeft: 'currency-usd',
      action: open(EUserSettingsScreens.PaymentHistory),
    },
    { label: 'Manage App Permissions', iconLeft: 'lock', action: open(EUserSettingsScreens.ManageAppPermissions) },
    { label: 'Notification Preferences', iconLeft: 'bell', action: open(EUserSettingsScreens.NotificationPreferences) },
    { label: 'Change Password', iconLeft: 'form-textbox-password', action: confirmPasswordChange },
    info?.enable_delete_account && {
      label: 'Delete My Account',
      iconLeft: 'trash-can-outline',
      additionalContent: <DeleteAccountModal {...deletion} />,
      action: tryAndDeleteAccount,
    },
  ];

  return { settingsOptions: options.filter(option => !!option) };
}

/** The holder pays what is overdue where the membership stands: with the vehicle, or with the account. */
function useOpenMembership() {
  const { isChargePerVehicleMulti, isPrimaryAccountHolder } = useAccountData();
  const isOverdue = useMemberContext().billingStatus === EBillingStatus.Overdue;
  const warnStaff = useAttendantModePersonalAccountWarning();
  const navigation = useRootNavigation();

  const open = () => {
    if (!isChargePerVehicleMulti) {
      const screen = EUserSettingsScreens.ManageMembership;
      navigation.navigate(ERootScreens.UserSettings, { screen, params: undefined });
    } else if (isOverdue && isPrimaryAccountHolder) {
      navigation.navigate(ERootScreens.GarageRoot, { screen: EGarageScreens.EditVehicle, params: undefined });
    } else {
      const params = { origin: ERootScreens.UserSettings };
      navigation.navigate(ERootScreens.UserSettings, { screen: EUserSettingsScreens.Garage, params });
    }
  };

  return { isOverdue, openMembership: () => warnStaff(open) };
}
