import { EAccountApproach, EAcknowledgmentKey } from '@/common';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { SelectedAccountBarCustomerApp } from '@/customer/accounts/SelectedAccountBarCustomerApp';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { PendingChangeScreen } from '@/customer/plans/PendingChangeScreen';
import { useAccountApproachCustomerApp } from '@/customer/plans/useAccountApproachCustomerApp';
import { useHeldPlanPrices } from '@/customer/plans/useHeldPlanPrices';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useUserContext } from '@/customer/user/UserContext';
import { AccountSharingHomeGlobal } from '@/features/account-sharing/home/AccountSharingHomeGlobal';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { useAccountSharingCustomerApp } from './useAccountSharingCustomerApp';
import { useConfirmRemoveUserCustomerApp } from './useConfirmRemoveUserCustomerApp';

export function AccountSharingHomeCustomerApp() {
  const { userPrimary, isPrimaryAccountHolder, isChargePerUser } = useAccountData();
  const { loadingContext } = useAccountsContext();
  const { currentMobileUser } = useUserContext();
  const { accountHasMembership } = useMemberContext();
  const { memberPriceId, memberDatabasePriceId } = useHeldPlanPrices();
  const { confirmRemoveUser, makingRequest } = useConfirmRemoveUserCustomerApp();
  const sharing = useAccountSharingCustomerApp();
  const navigation = useRootNavigation();
  const signUp = useSignUp();

  return (
    <AccountSharingHomeGlobal
      {...sharing}
      renderSelectedAccountsBar={() => <SelectedAccountBarCustomerApp />}
      loading={makingRequest || loadingContext}
      hasPendingDowngrade={isChargePerUser && memberDatabasePriceId !== memberPriceId}
      // Once the change was taken back, this home shows the users again.
      renderPendingChange={infoText => (
        <PendingChangeScreen infoTextOverride={infoText} onCompleteActionOverride={() => {}} />
      )}
      accountHasMembership={accountHasMembership}
      onSignupClick={signUp}
      primaryAccountHolder={userPrimary}
      isPrimaryAccountHolder={isPrimaryAccountHolder}
      currentMobileUser={currentMobileUser}
      confirmRemoveUser={confirmRemoveUser}
      goToLinkedAccountsWizard={() =>
        navigation.navigate(ERootScreens.LinkedAccountRoot, { screen: 'AddUsers', params: undefined })
      }
      showTermsAndConditions={() =>
        navigation.navigate(ERootScreens.LinkedAccountRoot, {
          screen: 'TermsAndConditions',
          params: { key: EAcknowledgmentKey.LinkedAccounts },
        })
      }
    />
  );
}

/** Vehicles that have plans of their own get them in the garage. */
function useSignUp() {
  const executeApproach = useAccountApproachCustomerApp();
  const navigation = useRootNavigation();

  return () =>
    executeApproach({
      chargePerUser: () => navigation.navigate(ERootScreens.PlanRoot, { screen: 'Plan Sign Up', params: undefined }),
      chargePerVehicleSingle: EAccountApproach.ChargePerUser,
      chargePerWash: EAccountApproach.ChargePerUser,
      chargePerVehicleMulti: () =>
        navigation.navigate(ERootScreens.GarageRoot, { screen: EGarageScreens.Initial, params: undefined }),
    });
}
