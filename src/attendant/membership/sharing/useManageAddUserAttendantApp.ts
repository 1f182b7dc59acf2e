import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useAccountDataUnsafeIfNoContextAttendantApp } from '@/attendant/acting-for/accountData';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import type { AccountSharingParamList } from '@/features/account-sharing/AccountSharingParamList';
import { useManageAddUsersGlobal } from '@/features/account-sharing/adding/useManageAddUsersGlobal';
import { useAccountApproachAttendantApp } from './useAccountApproachAttendantApp';
import { useAccountSharingAttendantApp } from './useAccountSharingAttendantApp';
import { useAddUserAttendantApp } from './useAddUserAttendantApp';

export function useManageAddUserAttendantApp() {
  const { isSubscriptionPausedOrPending } = useAccountDataUnsafeIfNoContextAttendantApp();
  const { maxUsersToAdd, successModalTextBody } = useAccountSharingAttendantApp();
  const navigation = useAttendantWizardNavigation();
  const steps = useNavigation<NativeStackNavigationProp<AccountSharingParamList>>();

  return useManageAddUsersGlobal({
    maxUsersToAdd,
    successModalTextBody,
    isSubscriptionPausedOrPending,
    executeApproach: useAccountApproachAttendantApp(),
    chargePerUserSubmitAction: linkedAccountsToAdd => steps.navigate('LinkedAccountPayment', { linkedAccountsToAdd }),
    chargePerVehicleSubmitAction: useAddUserAttendantApp(),
    chargePerVehicleOnCompleteAction: () => navigation.navigate(EAttendantWizardScreens.AccountSharingHome),
  });
}
