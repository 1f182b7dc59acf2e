import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useHasManageGaragePermissionsCustomerApp } from '@/customer/garage/useHasManageGaragePermissionsCustomerApp';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { useChargePerVehicleAddPlanButtonCustomerApp } from '@/customer/plans/useChargePerVehicleAddPlanButtonCustomerApp';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { openWashTab } from '@/customer/routes/openWashTab';
import { useHasWashTab } from '@/customer/routes/useHasWashTab';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useAttendantModePersonalAccountWarning } from '@/features/accounts/useAttendantModePersonalAccountWarning';
import { useStartAWashButtonText } from '@/features/garage/manage/useStartAWashButtonText';
import { useLocationContext } from '@/features/locations/LocationContext';
import { HomeButton } from './HomeButton';
import { useGoToInitialWashScreen } from './useGoToInitialWashScreen';
import { useLocationHasVacuum } from './useLocationHasVacuum';

/** The ways to a wash and to a plan, by what the customer has already. */
export function HomeButtons() {
  const { selectedIsMemberOrTrial } = useMemberContext();
  const { isChargePerVehicle, isFleetPayPerWash, isEmployee } = useAccountData();
  const hasWashes = selectedIsMemberOrTrial || isChargePerVehicle || isFleetPayPerWash || isEmployee;
  return hasWashes ? <MemberButtons /> : <GuestButtons />;
}

function GuestButtons() {
  const text = useConfigurableText();
  const canManageGarage = useHasManageGaragePermissionsCustomerApp();
  const warnAboutPersonalAccount = useAttendantModePersonalAccountWarning();
  const navigation = useRootNavigation();
  const goToWash = useGoToInitialWashScreen();
  const signUp = () => navigation.navigate(ERootScreens.PlanRoot, { screen: 'Plan Sign Up', params: undefined });

  return (
    <View style={[styles.rows, { gap: 10 }]}>
      {canManageGarage && (
        <ButtonRow label="Add a plan">
          <HomeButton
            testID={TEST_IDS.HomeScreen_EkFlexButtonBecomeAMember}
            label={text(EConfigurableText.NonmemberByUserHomeScreenMembershipButton, 'Become a Member')}
            onPress={() => warnAboutPersonalAccount(signUp)}
          />
        </ButtonRow>
      )}
      <WashRow>
        <HomeButton
          testID={TEST_IDS.HomeScreen_EkFlexButtonPayPerWash}
          isSecondary
          label={text(EConfigurableText.NonmemberByUserHomeScreenPayPerWashButton, 'Get a Wash')}
          onPress={goToWash}
        />
        <VacuumButton />
      </WashRow>
    </View>
  );
}

/** Only where the site has a vacuum. */
function VacuumButton() {
  const text = useConfigurableText();
  const { currentLocation, isCalculatingDistanceToUser } = useLocationContext();
  const [vacuum, loadingVacuum] = useLocationHasVacuum(currentLocation?.external_id__c);
  const goToWash = useGoToInitialWashScreen();
  if (!vacuum) return null;

  const isBusy = loadingVacuum || isCalculatingDistanceToUser;
  return (
    <HomeButton
      testID={TEST_IDS.HomeScreen_EkFlexButtonVacuum}
      isSecondary
      label={text(EConfigurableText.HomeScreenFreeVacuum, 'Free Vacuum')}
      loading={isBusy}
      disabled={isBusy}
      onPress={() => (currentLocation ? openWashTab('Initial', { washTypeId: vacuum.external_id__c }) : goToWash())}
    />
  );
}

function MemberButtons() {
  const { showJoinNowButton, joinOrAdditionalJoinText, goToSignup } = useChargePerVehicleAddPlanButtonCustomerApp();
  return (
    <View style={[styles.rows, { gap: 15 }]}>
      {showJoinNowButton && (
        <ButtonRow label="Add a plan">
          <HomeButton label={joinOrAdditionalJoinText || 'Join Now'} onPress={goToSignup} />
        </ButtonRow>
      )}
      <WashRow>
        <HomeButton label={useStartAWashButtonText()} onPress={useGoToInitialWashScreen()} />
      </WashRow>
    </View>
  );
}

function WashRow({ children }: PropsWithChildren) {
  return useHasWashTab() && <ButtonRow label="Get a wash">{children}</ButtonRow>;
}

function ButtonRow({ label, children }: PropsWithChildren<{ label: string }>) {
  return (
    <View testID={TEST_IDS.HomeScreen_ButtonsRow} role="group" accessibilityLabel={label} style={styles.row}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { width: '90%', maxWidth: 300 },
  row: { flexDirection: 'row', gap: 10 },
});
