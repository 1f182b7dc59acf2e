import { useRoute } from '@react-navigation/native';
import { use, useState } from 'react';
import { EAcknowledgmentKey } from '@/common';
import { EkLoadingScreen, TEST_IDS, useOnChange } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useMemberPriceCustomerApp } from '@/customer/plans/useMemberPriceCustomerApp';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { PlanSignUpParams } from '@/features/plans/sign-up/PlanSignUpParams';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { WizardProvider } from '@/ui';
import { PlansOutOfReach } from './PlansOutOfReach';
import { PlanWizardController } from './PlanWizardController';
import { useCanChoosePlans } from './useCanChoosePlans';
import { useGoWhereNothingIsSold } from './useGoWhereNothingIsSold';
import { type PlanWizardSetup, usePlanWizardSteps } from './usePlanWizardSteps';
import { useTemporarilyUnselectVehicle } from './useTemporarilyUnselectVehicle';
import { withPlanSignupContext } from './withPlanSignupContext';

/** Leads a customer to a membership: vehicle, plan, term, payment and terms. What kind it is, its route says. */
export function PlanWizard(setup: PlanWizardSetup) {
  const { selectedVehicle, garageState } = useGarageContext();
  const [isGarageLoaded, setIsGarageLoaded] = useState(false);
  // Once is enough: the garage is loaded again on the way.
  if (!isGarageLoaded && (selectedVehicle || !garageState.loading)) setIsGarageLoaded(true);

  const canChoosePlans = useCanChoosePlans();

  useGoWhereNothingIsSold();
  if (!canChoosePlans) return <PlansOutOfReach />;
  return isGarageLoaded ? <VehicleFirst {...setup} /> : <Loading />;
}

function VehicleFirst({ onSkip, skipVehicleSelection = false }: PlanWizardSetup) {
  const params: PlanSignUpParams = useRoute().params ?? {};
  const { isChargePerUser } = useAccountData();
  const { setVehicleInitialValues } = use(EvoxDataContext);
  const isVehicleGiven = params.skipVehicleSelection ?? skipVehicleSelection;
  // No step asks for the vehicle of this one.
  const isUpgradeOfUser = !!params.subscriptionUpgradeDealId && isChargePerUser;
  const isReady = useTemporarilyUnselectVehicle(isVehicleGiven || isUpgradeOfUser);

  // The form of a new vehicle starts empty.
  useOnChange(() => {
    setVehicleInitialValues();
  }, []);

  const { accountId, isVehicleChosen } = useAccountOfVehicle();
  if (!isReady) return <Loading />;
  return (
    <SignupWizard
      // Another beginning is another sign-up, and so is another account: it has its own plans, prices and steps.
      key={[params.addVehicle, accountId].join()}
      onSkip={onSkip}
      skipVehicleSelection={isVehicleGiven}
      isVehicleChosen={isVehicleChosen}
    />
  );
}

/** A vehicle of another account brings that account with it. What was begun for the one before begins anew, for it. */
function useAccountOfVehicle() {
  const accountId = useAccountData().account.external_id__c;
  const { selectedVehicle } = useGarageContext();
  const [start, setStart] = useState({ accountId, isVehicleChosen: false });
  if (start.accountId !== accountId) setStart({ accountId, isVehicleChosen: !!selectedVehicle });
  return start;
}

const SignupWizard = withPlanSignupContext({ acknowledgmentKey: EAcknowledgmentKey.SelfSignUp })(
  (setup: PlanWizardSetup) => {
    const { downgrade }: PlanSignUpParams = useRoute().params ?? {};
    const { setDowngradeFromPrice } = usePlanSignup();
    const { memberPrice } = useMemberPriceCustomerApp();
    const steps = usePlanWizardSteps(setup);

    useOnChange(() => setDowngradeFromPrice((downgrade && memberPrice) || null), [downgrade, memberPrice?.id]);

    return steps ? <WizardProvider initialTabs={steps} WizardController={PlanWizardController} /> : <Loading />;
  },
);

const Loading = () => <EkLoadingScreen testID={TEST_IDS.PlanWizard_View_Loading} />;
