import { type NavigationProp, useNavigation, useRoute } from '@react-navigation/native';
import { calculateHasJoined, EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useHasManageGaragePermissionsCustomerApp } from '@/customer/garage/useHasManageGaragePermissionsCustomerApp';
import { MemberShipUpsellPlanTab } from '@/customer/plans/wizard-tabs/MemberShipUpsellPlanTab';
import { MembershipAddVehicleTab } from '@/customer/plans/wizard-tabs/MembershipAddVehicleTab';
import { MembershipBasePlanTab } from '@/customer/plans/wizard-tabs/MembershipBasePlanTab';
import { MembershipPlanPaymentTab } from '@/customer/plans/wizard-tabs/MembershipPlanPaymentTab';
import { MembershipSelectVehicleTab } from '@/customer/plans/wizard-tabs/MembershipSelectVehicleTab';
import { MembershipTermsTab } from '@/customer/plans/wizard-tabs/MembershipTermsTab';
import { MembershipUpgradeSelectVehicleTab } from '@/customer/plans/wizard-tabs/MembershipUpgradeSelectVehicleTab';
import { SkipForNowButton } from '@/customer/plans/wizard-tabs/SkipForNowButton';
import type { PlanStackParamList } from '@/customer/routes/PlanStackParamList';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { PlanSignUpParams } from '@/features/plans/sign-up/PlanSignUpParams';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { EPlanSignupStep } from '@/features/plans/wizard/EPlanSignupStep';
import { hasNoPlan } from '@/features/plans/wizard/hasNoPlan';
import type { WizardTab } from '@/ui';
import { AddVehicleForPlan } from './AddVehicleForPlan';
import { PlanSignupAcknowledgment } from './PlanSignupAcknowledgment';

export interface PlanWizardSetup {
  /** Where skipping and success lead. Without it the route says whether the wizard can be skipped. */
  onSkip?: () => void;
  /** The selected vehicle is the one meant. */
  skipVehicleSelection?: boolean;
  /** The selected vehicle was chosen here already. */
  isVehicleChosen?: boolean;
}

/** All steps; those that this customer doesn't need are hidden. Nothing until the terms of the plans are known. */
export function usePlanWizardSteps({
  onSkip,
  skipVehicleSelection,
  isVehicleChosen,
}: PlanWizardSetup): WizardTab[] | undefined {
  const { allowSkip, addVehicle, subscriptionUpgradeDealId: dealId }: PlanSignUpParams = useRoute().params ?? {};
  const navigation = useNavigation<NavigationProp<PlanStackParamList, 'Plan Sign Up'>>();
  const { products, planAcknowledgmentData } = usePlanSignup();
  const account = useAccountData();
  const { selectVehicle } = useGarageContext();
  const canManageGarage = useHasManageGaragePermissionsCustomerApp();
  const text = useConfigurableText();
  if (!products || planAcknowledgmentData.loadingData) return undefined;

  const handleSkip = onSkip ?? (allowSkip ? navigation.goBack : undefined);
  const skipButton = handleSkip && <SkipForNowButton onPress={handleSkip} />;
  const beginWithNewVehicle = async () => {
    // The form would change a vehicle that is selected.
    await selectVehicle(null, account.account.external_id__c);
    navigation.setParams({ addVehicle: true });
  };

  const hasVehicleWithoutPlan = account.accountVehicles.some(hasNoPlan);
  const asksForVehicle = account.isChargePerVehicle && !dealId && !skipVehicleSelection;
  const lacksVehicle = account.isChargePerVehicleMulti ? !hasVehicleWithoutPlan : account.accountVehicles.length === 0;

  return [
    {
      key: EPlanSignupStep.AddVehicle,
      label: EPlanSignupStep.AddVehicle,
      hideTab: !addVehicle && !(asksForVehicle && lacksVehicle),
      hideNav: true,
      component: <MembershipAddVehicleTab handleSkip={handleSkip} />,
    },
    {
      key: EPlanSignupStep.SelectVehicle,
      label: EPlanSignupStep.SelectVehicle,
      hideTab: addVehicle || !asksForVehicle || !account.isChargePerVehicleMulti || !hasVehicleWithoutPlan,
      hideNav: true,
      isComplete: isVehicleChosen,
      component: <MembershipSelectVehicleTab handleSkip={handleSkip} />,
      positionAbsoluteComponent: canManageGarage && <AddVehicleForPlan onPress={beginWithNewVehicle} />,
    },
    {
      key: 'UpgradeSelectVehicle',
      label: EPlanSignupStep.SelectVehicle,
      hideTab: !dealId || account.isChargePerUser,
      hideNav: true,
      component: dealId && (
        <MembershipUpgradeSelectVehicleTab dealId={dealId} navToAddVehicleTab={beginWithNewVehicle} />
      ),
    },
    {
      key: EPlanSignupStep.Plans,
      label: EPlanSignupStep.Plans,
      hideTab: products.length === 1,
      component: <MembershipBasePlanTab>{skipButton}</MembershipBasePlanTab>,
    },
    {
      key: EPlanSignupStep.PlanUpSells,
      label: text(EConfigurableText.PlanSignupMembershipUpsellStepName, 'Add-Ons'),
      // Members choose among all plans at once.
      hideTab:
        calculateHasJoined(account.selectedSubscription) ||
        !products.some(({ upsellPlanMappings }) => upsellPlanMappings.length),
      component: <MemberShipUpsellPlanTab />,
    },
    {
      key: EPlanSignupStep.Terms,
      label: EPlanSignupStep.Terms,
      component: <MembershipTermsTab>{skipButton}</MembershipTermsTab>,
    },
    {
      key: EPlanSignupStep.Payment,
      label: EPlanSignupStep.Payment,
      hideNav: true,
      component: <MembershipPlanPaymentTab handleSkip={handleSkip} />,
    },
    {
      key: EPlanSignupStep.Signature,
      label: EPlanSignupStep.Signature,
      hideTab: planAcknowledgmentData.accepted,
      component: (
        <PlanSignupAcknowledgment
          handleSkip={handleSkip}
          acceptTermsText={text(EConfigurableText.SelfSignupAcceptTermsButton, 'View Terms')}
        />
      ),
    },
  ];
}
