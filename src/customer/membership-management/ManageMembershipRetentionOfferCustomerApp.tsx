import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { useUserCommentPlanIdentifier } from '@/customer/plans/useUserCommentPlanIdentifier';
import { RetentionOfferScreenGlobal } from '@/features/membership-management/retention/RetentionOfferScreenGlobal';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { useCloseWizard } from '@/ui';
import { useManageMembershipCancelPlan } from './useManageMembershipCancelPlan';
import { useOpenGarage } from './useOpenGarage';
import { useOpenManageMembership } from './useOpenManageMembership';
import { usePlanNav } from './usePlanNav';

export function ManageMembershipRetentionOfferCustomerApp() {
  const { account, selectedSubscription } = useAccountData();
  const { refreshContext } = useAccountsContext();
  const { memberPriceId } = useMemberContext();
  const navigation = usePlanNav();
  const cancelPlan = useManageMembershipCancelPlan();
  const planIdentifier = useUserCommentPlanIdentifier();
  const openGarage = useOpenGarage();
  const { openManageMembership, openSupportMenu } = useOpenManageMembership();
  const close = useCloseWizard();

  if (!selectedSubscription?.id) {
    return <SomethingWentWrongScreen customText="No subscription is selected. Please try again." goBack={close} />;
  }
  return (
    <RetentionOfferScreenGlobal
      accountId={account.external_id__c}
      subscriptionId={selectedSubscription.id}
      memberPriceId={memberPriceId}
      discountId={selectedSubscription.discount?.id}
      // A sign-up that is open below belongs to another plan.
      applyDowngrade={() => navigation.push('Plan Sign Up', { skipVehicleSelection: true, downgrade: true })}
      applyPause={() => navigation.push('PausePlan')}
      onContinuePromotionCode={openGarage}
      cancelPlan={cancelPlan}
      onContinueRetentionOfferDeclined={openGarage}
      onCancelRetentionOffer={openManageMembership}
      refreshAccount={() => refreshContext(false)}
      onShowSupportMenu={() => ({ showRetentionOfferScreenSupportMenu: openSupportMenu() })}
      userCommentPlanIdentifier={planIdentifier}
    />
  );
}
