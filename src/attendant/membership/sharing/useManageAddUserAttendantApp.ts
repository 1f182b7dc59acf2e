import { useAccountDataUnsafeIfNoContextAttendantApp } from '@/attendant/acting-for/accountData';
import { EAttendantWizardScreens } from '@/attendant/navigation/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/navigation/useAttendantNavigation';
import { useManageAddUsersGlobal } from '@/features/account-sharing/adding/useManageAddUsersGlobal';
import { useAccountApproachAttendantApp } from './useAccountApproachAttendantApp';
import { useAccountSharingAttendantApp } from './useAccountSharingAttendantApp';
import { useAddUserAttendantApp } from './useAddUserAttendantApp';

export function useManageAddUserAttendantApp() {
  const { isSubscriptionPausedOrPending } = useAccountDataUnsafeIfNoContextAttendantApp();
  const { maxUsersToAdd, successModalTextBody } = useAccountSharingAttendantApp();
  const navigation = useAttendantWizardNavigation();

  return useManageAddUsersGlobal({
    maxUsersToAdd,
    successModalTextBody,
    isSubscriptionPausedOrPending,
    executeApproach: useAccountApproachAttendantApp(),
    chargePerUserSubmitAction: linkedAccountsToAdd =>
      navigation.navigate(EAttendantWizardScreens.AccountSharingNavigator, {
        screen: 'LinkedAccountPayment',
        params: { linkedAccountsToAdd },
      }),
    chargePerVehicleSubmitAction: useAddUserAttendantApp(),
    chargePerVehicleOnCompleteAction: () => navigation.navigate(EAttendantWizardScreens.AccountSharingHome),
  });
}
