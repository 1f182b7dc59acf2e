import { type RouteProp, useRoute } from '@react-navigation/native';
import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { SelectedAccountBarAttendantApp } from '@/attendant/acting-for/accounts/SelectedAccountBarAttendantApp';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useAttendantWizardNavHelpers } from '@/attendant/acting-for/useAttendantWizardNavHelpers';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import type { AttendantWizardParamList } from '@/attendant/routes/AttendantWizardParamList';
import type { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useGetImpersonatedCustomerDetailsConfig } from '@/attendant/wizard/home/cards/useGetImpersonatedCustomerDetailsConfig';
import { VehicleAndCustomerInfoCard } from '@/attendant/wizard/home/cards/VehicleAndCustomerInfoCard';
import { VehicleDetailsLayout } from '@/attendant/wizard/home/cards/VehicleDetailsLayout';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EkLoadingScreen, TEST_IDS } from '@/core';
import { ESelectMode } from '@/features/garage/ESelectMode';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { useIsFocusedEffect, ZudButton, ZudButtonWide, ZudContainer, ZudNoteCard, ZudScrollContainer } from '@/ui';
import { useAccountActions } from './useAccountActions';
import { useAccountChoice } from './useAccountChoice';

/** What staff can do for the customer whom they have found. */
export function MemberAccountActionScreen() {
  const { params } = useRoute<RouteProp<AttendantWizardParamList, EAttendantWizardScreens.AccountActions>>();
  const { impersonationComplete, isError, refreshUserAccountContext } = useUserContextAttendantApp();
  const choice = useAccountChoice(params?.showAccountPicker ?? false);

  if (impersonationComplete && choice.isSettled) return <AccountActions />;
  if (!impersonationComplete && isError) return <SomethingWentWrongScreen retry={() => refreshUserAccountContext()} />;
  if (choice.hasFailed) return <SomethingWentWrongScreen retry={choice.retry} />;
  return <EkLoadingScreen />;
}

function AccountActions() {
  const { currentGarageVehicle, loadingCurrentGarageVehicle } = useVehicleContextAttendantApp();
  const customer = useGetImpersonatedCustomerDetailsConfig();
  const [main, ...others] = useAccountActions();
  const { goToGarage } = useAttendantWizardNavHelpers();
  const chooseCar = () => goToGarage(ESelectMode.GoBack);
  const isCarOpen = useIsCarOpen();

  return (
    <AttendantWizardLayout footerContent={main && <ZudButtonWide {...main} />}>
      <SelectedAccountBarAttendantApp
        currentGarageVehicle={isCarOpen ? { ...currentGarageVehicle, model: 'Not chosen yet' } : currentGarageVehicle}
        loadingVehicle={loadingCurrentGarageVehicle}
        showSelectedVehicle
        allowEditMode
        onSelectedVehicleClickOverride={chooseCar}
      />
      <ZudScrollContainer>
        <VehicleDetailsLayout>
          <VehicleAndCustomerInfoCard
            {...customer}
            headerConfig={isCarOpen ? { ...customer.headerConfig, backgroundColor: 'info' } : customer.headerConfig}
            vehicleNote={
              isCarOpen && (
                <ZudNoteCard
                  colorType="warning"
                  icon="car"
                  header="Which vehicle is it?"
                  body="This customer has several. Each may have a membership of its own."
                  callToAction={{ message: 'Choose a Vehicle', action: chooseCar }}
                />
              )
            }
          />
          <ZudContainer testID={TEST_IDS.AccountActionsScreen_View_Ancestor}>
            <ZudContainer testID={TEST_IDS.AccountActionsScreen_View_Container} gap={3}>
              {others.map(action => (
                <ZudButton key={action.label} buttonType="filled" colorType="accent" size="md" fullWidth {...action} />
              ))}
            </ZudContainer>
          </ZudContainer>
        </VehicleDetailsLayout>
      </ZudScrollContainer>
    </AttendantWizardLayout>
  );
}

/**
 * Each car may have a plan of its own: without theirs, a member looks like anybody else. The only one is taken by itself;
 * tells whether staff have to choose among several.
 */
function useIsCarOpen() {
  const { account, accountVehicles = [] } =
    useUserContextAttendantApp().impersonatedUserZudContext?.accountContext ?? {};
  const { vehicleId, isVehicleChosen, setVehicleId } = useVehicleContextAttendantApp();
  const { isChargePerVehicle } = useAccountDataNullableAttendantApp();
  const [only, ...others] = accountVehicles;
  const isOpen = !vehicleId && !isVehicleChosen;

  // Not when staff let go of it to add another one, nor in place of the guest car that they have chosen.
  useIsFocusedEffect(() => {
    if (isOpen && only && !others.length) setVehicleId(only.vehicleId, { isVehicleChosen: false });
  }, [account?.external_id__c]);

  return isOpen && !!isChargePerVehicle && others.length > 0;
}
