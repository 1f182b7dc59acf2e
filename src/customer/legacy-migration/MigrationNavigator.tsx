import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import { EAcknowledgmentKey } from '@/common';
import { TEST_IDS, useOnChange, useUserImpersonation, useZudTheme } from '@/core';
import { useMigrationGlobalContextCustomerApp } from '@/customer/garage/migration/MigrationGlobalContextCustomerApp';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import type { MigrationParamList } from '@/customer/routes/MigrationParamList';
import { useAcknowledgmentCustomer } from '@/customer/terms/useAcknowledgmentCustomer';
import { AttendantModeAppTopBar } from '@/customer/user/AttendantModeAppTopBar';
import { MigrationProvider } from '@/features/legacy-migration/MigrationProvider';
import { withAcceptAcknowledgmentGlobal } from '@/features/terms/withAcceptAcknowledgmentGlobal';
import type { VehicleFormRoute } from '@/features/vehicle-form/useVehicleFormRoutes';
import { VEHICLE_FORM_ROUTE, withVehicleForm } from '@/features/vehicle-form/withVehicleForm';
import { getEkDefaultScreenOptions, Icon } from '@/ui';
import { MigrationComplete } from './complete/MigrationComplete';
import { MigrationMembershipFoundScreen } from './found-plan/MigrationMembershipFoundScreen';
import { MigrateMemberLiveLookupConfirmUserInfoUser } from './live-lookup/MigrateMemberLiveLookupConfirmUserInfoUser';
import { MigrateMemberLiveLookupLocationSearch } from './live-lookup/MigrateMemberLiveLookupLocationSearch';
import { MigrationMembershipLookupForm } from './lookup/MigrationMembershipLookupForm';
import { MigrationMembershipConfirmPayment } from './payment/MigrationMembershipConfirmPayment';
import { MigrationStartScreen } from './start/MigrationStartScreen';
import { useCloseMigrationWizard } from './useCloseMigrationWizard';
import { MigrationAddVehicle } from './vehicle/MigrationAddVehicle';
import { PlanVehiclesProvider } from './vehicle/PlanVehiclesProvider';

/** Brings a membership of the earlier point-of-sale system along: from the search to the first payment. */
export const MigrationNavigator = withVehicleForm(Navigator);

function Navigator() {
  const { migratedPlanData, setMigratedPlanData, migrationGuardComplete } = useMigrationGlobalContextCustomerApp();
  const theme = useZudTheme();
  const isActing = useShowImpersonateBar();

  return (
    <MigrationProvider migratedPlanData={migratedPlanData} setMigratedPlanData={setMigratedPlanData}>
      <PlanVehiclesProvider>
        <Stack.Navigator
          initialRouteName={EMigrationScreens.MigrationStart}
          screenLayout={isActing ? withTopBar : undefined}
          screenOptions={{
            ...getEkDefaultScreenOptions(theme),
            title: 'Migrate Existing Plan',
            headerRight: () => <CloseButton />,
          }}
        >
          <Stack.Screen
            name={EMigrationScreens.MigrationStart}
            component={MigrationStartScreen}
            options={{ ...WITHOUT_BACK, headerRight: () => migrationGuardComplete && <CloseButton /> }}
          />
          <Stack.Screen
            name={EMigrationScreens.MembershipLookup}
            component={MigrationMembershipLookupForm}
            options={WITH_STANDARD_BACK}
          />
          <Stack.Screen
            name={EMigrationScreens.MigrationLiveLookupLocationSearch}
            component={MigrateMemberLiveLookupLocationSearch}
          />
          <Stack.Screen
            name={EMigrationScreens.MembershipFound}
            component={MigrationMembershipFoundScreen}
            options={WITH_STANDARD_BACK}
          />
          <Stack.Screen name={EMigrationScreens.AddVehicles} component={MigrationAddVehicle} />
          <Stack.Screen name={EMigrationScreens.ConfirmPayment} component={ConfirmPayment} />
          <Stack.Screen
            name={EMigrationScreens.MigrationComplete}
            component={MigrationComplete}
            options={{ ...WITHOUT_BACK, gestureEnabled: false }}
          />
          <Stack.Screen
            name={EMigrationScreens.MigrationLiveLookupUser}
            component={MigrateMemberLiveLookupConfirmUserInfoUser}
            options={{ gestureEnabled: false }}
          />
          <Stack.Screen {...VEHICLE_FORM_ROUTE} />
        </Stack.Navigator>
      </PlanVehiclesProvider>
    </MigrationProvider>
  );
}

const Stack = createNativeStackNavigator<MigrationParamList & VehicleFormRoute>();

const WITH_STANDARD_BACK = { headerLeft: undefined };
const WITHOUT_BACK = { headerLeft: () => null, headerBackVisible: false };

const ConfirmPayment = withAcceptAcknowledgmentGlobal(
  MigrationMembershipConfirmPayment,
  EAcknowledgmentKey.SelfSignUp,
  true,
  useAcknowledgmentCustomer,
);

/** Staff who act for a customer see whose migration this is. */
function useShowImpersonateBar() {
  const { impersonatingUserId, setShowImpersonateBar } = useUserImpersonation();
  useOnChange(() => {
    if (impersonatingUserId) setShowImpersonateBar(true);
  }, []);
  return !!impersonatingUserId;
}

const withTopBar = ({ children }: { children: ReactElement }) => (
  <>
    <AttendantModeAppTopBar />
    {children}
  </>
);

function CloseButton() {
  const { confirmClose } = useCloseMigrationWizard();
  return (
    <Icon
      testID={TEST_IDS.MigrationNavigator_IconButton_Close}
      name="close"
      accessibilityLabel="Close"
      iconColor="white"
      style={{ marginHorizontal: 16 }}
      onPress={confirmClose}
    />
  );
}
