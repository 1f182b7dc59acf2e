import { useAccountDataUnsafeIfNoContextAttendantApp } from '@/attendant/acting-for/accountData';
import { SelectedAccountBarAttendantApp } from '@/attendant/acting-for/accounts/SelectedAccountBarAttendantApp';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { usePlanPaymentSetupAttendantApp } from '@/attendant/plan-sale/completion/usePlanPaymentSetupAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { calculateHasJoined, EAccountApproach, EAcknowledgmentKey } from '@/common';
import { AccountSharingHomeGlobal } from '@/features/account-sharing/home/AccountSharingHomeGlobal';
import { calculateIsMember } from '@/features/accounts/billingStatus';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { useAccountHasMembershipGlobal } from '@/features/plans/membership/useAccountHasMembershipGlobal';
import { PendingChangeScreenGlobal } from '@/features/plans/pending-change/PendingChangeScreenGlobal';
import { forServedCustomer } from './forServedCustomer';
import { useAccountApproachAttendantApp } from './sharing/useAccountApproachAttendantApp';
import { useAccountSharingAttendantApp } from './sharing/useAccountSharingAttendantApp';
import { useConfirmRemoveUserAttendantApp } from './sharing/useConfirmRemoveUserAttendantApp';

export const AccountSharingHomeAttendantApp = forServedCustomer(AccountSharingHome);

function AccountSharingHome() {
  const accountData = useAccountDataUnsafeIfNoContextAttendantApp();
  const { userPrimary, isPrimaryAccountHolder, selectedSubscription } = accountData;
  const { currentGarageVehicle } = useVehicleContextAttendantApp();
  const { customer, loading } = useCustomer();
  const { confirmRemoveUser, makingRequest } = useConfirmRemoveUserAttendantApp(customer);
  const sharing = useAccountSharingAttendantApp();
  const navigation = useAttendantWizardNavigation();
  const signUp = useSignUp();
  const accountHasMembership = useAccountHasMembershipGlobal({
    ...accountData,
    executeApproach: useAccountApproachAttendantApp(),
    selectedIsMember: calculateIsMember(accountData),
  });

  return (
    <AccountSharingHomeGlobal
      {...sharing}
      renderSelectedAccountsBar={() => <SelectedAccountBarAttendantApp currentGarageVehicle={currentGarageVehicle} />}
      loading={makingRequest || loading || !sharing.accountUsers.length}
      hasPendingDowngrade={
        accountData.isChargePerUser &&
        calculateHasJoined(selectedSubscription) &&
        accountData.memberDatabasePriceId !== accountData.memberPriceId
      }
      renderPendingChange={infoText => <PendingChange infoText={infoText} />}
      accountHasMembership={accountHasMembership}
      onSignupClick={signUp}
      primaryAccountHolder={userPrimary}
      isPrimaryAccountHolder={isPrimaryAccountHolder}
      currentMobileUser={customer}
      confirmRemoveUser={confirmRemoveUser}
      goToLinkedAccountsWizard={() =>
        navigation.navigate(EAttendantWizardScreens.AccountSharingNavigator, { screen: 'AddUsers', params: undefined })
      }
      showTermsAndConditions={() =>
        navigation.navigate(EAttendantWizardScreens.AccountSharingNavigator, {
          screen: 'TermsAndConditions',
          params: { key: EAcknowledgmentKey.LinkedAccounts },
        })
      }
    />
  );
}

function useCustomer() {
  const { impersonatedUserZudContext, loading } = useUserContextAttendantApp();
  if (!impersonatedUserZudContext) throw new Error('Nobody is served whose account could be shared.');
  return { customer: impersonatedUserZudContext.mobileUser, loading };
}

/** Vehicles that have plans of their own get them in the garage. */
function useSignUp() {
  const executeApproach = useAccountApproachAttendantApp();
  const navigation = useAttendantWizardNavigation();

  return () =>
    executeApproach({
      chargePerUser: () => navigation.navigate(EAttendantWizardScreens.SelectPlan),
      chargePerVehicleSingle: EAccountApproach.ChargePerUser,
      chargePerWash: EAccountApproach.ChargePerUser,
      chargePerVehicleMulti: () =>
        navigation.navigate(EAttendantWizardScreens.Garage, { screen: EGarageScreens.Initial, params: undefined }),
    });
}

/** Once the change was taken back, the home shows what it else does. */
function PendingChange({ infoText }: { infoText: string }) {
  const { accountVehicles } = useAccountDataUnsafeIfNoContextAttendantApp();
  return (
    <PendingChangeScreenGlobal
      accountVehicles={accountVehicles}
      infoTextOverride={infoText}
      payment={usePlanPaymentSetupAttendantApp()}
    />
  );
}
