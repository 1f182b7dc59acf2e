import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { calculateHasJoined, EConfigurableText } from '@/common';
import { useConfigurableText, useZudTheme } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { ManageMembershipCancelPlanCustomerApp } from '@/customer/membership-management/ManageMembershipCancelPlanCustomerApp';
import { ManageMembershipPausePlanScreenCustomerApp } from '@/customer/membership-management/ManageMembershipPausePlanScreenCustomerApp';
import { ManageMembershipRetentionOfferCustomerApp } from '@/customer/membership-management/ManageMembershipRetentionOfferCustomerApp';
import { PlanWizard } from '@/customer/plans/wizard/PlanWizard';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { EPlanStackScreen, type PlanStackParamList } from '@/customer/routes/PlanStackParamList';
import { useRetentionOffer } from '@/features/membership-management/retention/RetentionOfferContext';
import { SalesDisabledScreen } from '@/features/support/SalesDisabledScreen';
import type { VehicleFormRoute } from '@/features/vehicle-form/useVehicleFormRoutes';
import { VEHICLE_FORM_ROUTE, withVehicleForm } from '@/features/vehicle-form/withVehicleForm';
import { getMenuScreenOptions, getNavigationDefaultHeaderLeft, Icon, useCloseWizard } from '@/ui';

/** Joining a plan, changing it and leaving it, over the tabs. */
export const PlanNavigator = withVehicleForm(Navigator);

function Navigator() {
  const theme = useZudTheme();
  const text = useConfigurableText();
  const { selectedSubscription } = useAccountData();
  const { retentionOffer } = useRetentionOffer();

  return (
    <Stack.Navigator screenOptions={getMenuScreenOptions(ERootScreens.PlanRoot, theme)}>
      <Stack.Screen
        name="Plan Sign Up"
        options={{ title: calculateHasJoined(selectedSubscription) ? 'Modify Plan' : 'Plan Sign Up' }}
      >
        {() => <PlanWizard />}
      </Stack.Screen>
      <Stack.Screen
        name="Plan Cancellation"
        component={ManageMembershipCancelPlanCustomerApp}
        options={{
          title: text(EConfigurableText.CancelPlanBanner, 'Plan Cancellation'),
          headerLeft: getNavigationDefaultHeaderLeft(),
        }}
      />
      <Stack.Screen
        name={EPlanStackScreen.RetentionOffer}
        component={ManageMembershipRetentionOfferCustomerApp}
        options={{
          title: retentionOffer?.nav_header_text || EPlanStackScreen.RetentionOffer,
          // The customer answers the offer first.
          headerLeft: () => null,
          headerRight: () => null,
          headerBackVisible: false,
          gestureEnabled: false,
        }}
      />
      <Stack.Screen
        name="PausePlan"
        component={ManageMembershipPausePlanScreenCustomerApp}
        options={{ title: text(EConfigurableText.InAppPauseNavigationHeader, 'PausePlan') }}
      />
      <Stack.Screen
        name="SalesDisabled"
        component={SalesDisabledScreen}
        options={{ title: 'Requested Transaction Disabled', headerLeft: () => <LeaveButton /> }}
      />
      <Stack.Screen {...VEHICLE_FORM_ROUTE} />
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<PlanStackParamList & VehicleFormRoute>();

function LeaveButton() {
  return (
    <Icon
      name="arrow-left"
      iconColor="white"
      accessibilityLabel="Go back"
      onPress={useCloseWizard()}
      style={{ marginHorizontal: 16 }}
    />
  );
}
