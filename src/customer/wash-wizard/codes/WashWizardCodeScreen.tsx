import { type RouteProp, useRoute } from '@react-navigation/native';
import { EWashTypeServices } from '@/common';
import { useOnChange } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { RewardsCardButton } from '@/customer/rewards-club/RewardsCardButton';
import type { EWashWizardRouteNames } from '@/customer/routes/EWashWizardRouteNames';
import type { WashWizardParamList } from '@/customer/routes/WashWizardParamList';
import { useUserContext } from '@/customer/user/UserContext';
import { useHasFreeWashesCustomerApp } from '@/customer/wash-wizard/useHasFreeWashesCustomerApp';
import { useRetailWashCheckoutWashWizard } from '@/customer/wash-wizard/useRetailWashCheckoutWashWizard';
import { EBillingStatus } from '@/features/accounts/EBillingStatus';
import type { WashCode } from '@/features/activity/WashCode';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useGuestVehicle } from '@/features/vehicles/useGuestVehicle';
import type { CodeScreenParams } from '@/features/wash-checkout/CodeScreenParams';
import { ButtonDisplayControl } from '@/features/wash-codes/buttons/ButtonDisplayControl';
import { CodeScreenContentRouter } from '@/features/wash-codes/code-screen/CodeScreenContentRouter';
import { CodeScreenProvider } from '@/features/wash-codes/code-screen/CodeScreenProvider';
import { NoCodeAvailable } from '@/features/wash-codes/code-screen/NoCodeAvailable';
import { useWashCodeData } from '@/features/wash-codes/code-screen/useWashCodeData';
import { goToReverseScan } from './goToReverseScan';
import { getIsPaid, toUnusedCode } from './unusedCode';
import { useDogWashOnboarding } from './useDogWashOnboarding';
import { useGoBackToWashTab } from './useGoBackToWashTab';
import { useReturnToWallet } from './useReturnToWallet';
import { useWashCompleteCustomerApp } from './useWashCompleteCustomerApp';

/** The code that a checkout has led to. */
export function WashWizardCodeScreen() {
  const { params } = useRoute<RouteProp<WashWizardParamList, EWashWizardRouteNames.GeneratedCode>>();
  const { handleNavOnClose } = useWashCompleteCustomerApp();
  useEndTrial(params.code);
  useDogWashOnboarding(!!params.code);

  return params.code ? (
    <GeneratedCode {...params} code={params.code} />
  ) : (
    <NoCodeAvailable isPaid={params.isPaid} onClosePress={handleNavOnClose} />
  );
}

type GeneratedCodeProps = WashWizardParamList[EWashWizardRouteNames.GeneratedCode] & { code: WashCode };

function GeneratedCode(wash: GeneratedCodeProps) {
  const { code, siteId, vehicleId, addOns, services, tipAmount, invoice, userActivityId, isMemberWash } = wash;
  const { selectedVehicle } = useGarageContext();
  const { currentMobileUser } = useUserContext();
  const { hasFreeBonusWash } = useHasFreeWashesCustomerApp();
  const { initiateCheckout, initiatingCheckout } = useRetailWashCheckoutWashWizard();
  const { onWashCompleted, onMarkActivityAsVoided, loading } = useWashCompleteCustomerApp();
  const { isZUDIntegration, returnToWallet } = useReturnToWallet(wash);
  const goBackToWashTab = useGoBackToWashTab();
  const { isVacuumCode } = useWashCodeData(code);
  const isKnownToSite = isZUDIntegration && !isVacuumCode;

  return (
    <CodeScreenProvider
      code={code}
      siteId={siteId}
      addOns={addOns}
      services={services}
      tipAmount={tipAmount / 100}
      invoice={invoice}
      userActivityId={userActivityId}
      vehicle={useCodeVehicle(vehicleId)}
      fromScannedCode={false}
      onWashComplete={async skipMarking => {
        if (!returnToWallet) return onWashCompleted(code.external_id__c, isKnownToSite || skipMarking);
        await returnToWallet();
        await goBackToWashTab();
      }}
      onDiscardWash={
        isMemberWash && !invoice && !getIsPaid(toUnusedCode(wash))
          ? async () => {
              await onMarkActivityAsVoided(code.external_id__c);
              await goBackToWashTab();
            }
          : undefined
      }
      loading={loading}
      // The wizard sells to the selected vehicle, whichever the code is for.
      initiateCheckoutAndNavigate={order => initiateCheckout({ ...order, vehicleId: selectedVehicle?.id })}
      initiatingCheckout={initiatingCheckout}
      currentUser={currentMobileUser}
      hasFreeBonusWash={hasFreeBonusWash}
    >
      <CodeScreenContentRouter
        goToReverseScanScreen={goToReverseScan}
        buttons={<ButtonDisplayControl rewardsCardButton={<RewardsCardButton />} />}
      />
    </CodeScreenProvider>
  );
}

/** The one that the code was taken for, whichever is selected by now. */
function useCodeVehicle(vehicleId: CodeScreenParams['vehicleId']) {
  const { selectedVehicle, garageState } = useGarageContext();
  const { accounts } = useAccountsContext();
  const { accountVehicles } = useAccountData();
  const guestVehicle = useGuestVehicle();
  // Staff may have sold it. Whoever has no other vehicle, in no account, came with this one.
  const isOnlyVehicle = accounts?.length === 1 && accountVehicles.length < 2;
  if (vehicleId === undefined && isOnlyVehicle) return selectedVehicle ?? guestVehicle;
  return [selectedVehicle, guestVehicle, ...garageState.garageVehicles].find(vehicle => vehicle?.id === vehicleId);
}

/** A trial is for one car wash, and that begins with its code. */
function useEndTrial(code: WashCode | false) {
  const { billingStatus, updateIsTrial } = useMemberContext();

  const isCarWash = code && code.wash_type?.service__c === EWashTypeServices.CarWash;
  useOnChange(() => {
    if (billingStatus === EBillingStatus.Trial && isCarWash) updateIsTrial(false);
  }, [isCarWash]);
}
