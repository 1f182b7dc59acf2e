import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { AttendantModeOverflowMenu } from '@/attendant/shell/menu/AttendantModeOverflowMenu';
import { AttendantSwitchModal } from '@/attendant/shell/staff/AttendantSwitchModal';
import { useExitAttendantModeText } from '@/attendant/shell/useExitAttendantModeText';
import { useAttendantContext } from '@/attendant/staff/AttendantContext';
import { IntercomErrorSnackbar } from '@/attendant/support-chat/IntercomErrorSnackbar';
import { PauseLoading, TEST_IDS, useBrandingContext, useConfigurableText, useZudTheme } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { goBackToOpenRoutes } from '@/features/navigation/goBackToOpenRoutes';
import { openedScreen } from '@/features/support/ScreenBoundary';
import { getEkDefaultScreenOptions, HeaderButton } from '@/ui';
import { ATTENDANT_ROUTES } from './attendantRoutes';

/** The attendant app's screens: its home, and every tool that opens over it. */
export function AttendantAppNavigator() {
  const theme = useZudTheme();
  const text = useConfigurableText();
  const { attendantZudContext } = useAttendantContext();
  const { attendantModeName } = useExitAttendantModeText();
  const staffTitle = `${attendantModeName}: ${attendantZudContext?.mobileUser.name ?? 'Attendant'}`;

  const canSwitch = useCanSwitchAttendants();
  const [isSwitching, setIsSwitching] = useState(false);
  const renderSwitch = () => (
    <HeaderButton
      testID={TEST_IDS.AttendantAppNavigator_IconButton_ShowSwitchModal}
      icon="swap-vertical-variant"
      label="Switch attendant"
      onPress={() => setIsSwitching(true)}
    />
  );

  return (
    <PauseLoading>
      <Stack.Navigator
        screenOptions={{
          ...getEkDefaultScreenOptions(theme),
          gestureEnabled: false,
          headerLeft: () => null,
          headerBackVisible: false,
          headerRight: () => <AttendantModeOverflowMenu />,
        }}
        UNSTABLE_router={goBackToOpenRoutes}
      >
        {Object.entries(ATTENDANT_ROUTES).map(([name, { getComponent, getTitle, ...options }]) => (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={getComponent}
            layout={name === EAttendantAppScreen.Home ? undefined : openedScreen}
            // Support that is asked for from the dialog opens a screen, which would lie below it.
            listeners={name === EAttendantAppScreen.Home ? { blur: () => setIsSwitching(false) } : undefined}
            options={{
              title: getTitle?.(text) ?? staffTitle,
              ...options,
              ...(name === EAttendantAppScreen.Home && canSwitch && { headerLeft: renderSwitch }),
            }}
          />
        ))}
      </Stack.Navigator>
      <IntercomErrorSnackbar />
      {canSwitch && <AttendantSwitchModal visible={isSwitching} onClose={() => setIsSwitching(false)} />}
    </PauseLoading>
  );
}

/** With a PIN, and only where it's known at which site. */
function useCanSwitchAttendants() {
  const { enable_attendant_mode, allow_attendants_to_login_with_pin } =
    useBrandingContext().attendantModeConfiguration ?? {};
  const { currentLocation } = useLocationContext();
  return !!enable_attendant_mode && !!allow_attendants_to_login_with_pin && !!currentLocation?.external_id__c;
}

const Stack = createNativeStackNavigator<ParamListBase>();
