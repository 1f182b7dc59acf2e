import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useAttendantContext } from '@/attendant/providers/AttendantContext';
import { useExitAttendantModeText } from '@/attendant/shell/useExitAttendantModeText';
import { PauseLoading, useConfigurableText, useZudTheme } from '@/core';
import { goBackToOpenRoutes } from '@/features/navigation/goBackToOpenRoutes';
import { keepErrorInScreen } from '@/features/support/ScreenBoundary';
import { getEkDefaultScreenOptions } from '@/ui';
import { ATTENDANT_ROUTES } from './attendantRoutes';
import { EAttendantAppScreen } from './EAttendantAppScreen';

/** The attendant app's screens: its home, and every tool that opens over it. */
export function AttendantAppNavigator() {
  const theme = useZudTheme();
  const text = useConfigurableText();
  const { attendantZudContext } = useAttendantContext();
  const { attendantModeName } = useExitAttendantModeText();
  const staffTitle = `${attendantModeName}: ${attendantZudContext?.mobileUser.name ?? 'Attendant'}`;

  return (
    <PauseLoading>
      <Stack.Navigator
        screenOptions={{
          ...getEkDefaultScreenOptions(theme),
          gestureEnabled: false,
          headerLeft: () => null,
          headerBackVisible: false,
        }}
        UNSTABLE_router={goBackToOpenRoutes}
      >
        {Object.entries(ATTENDANT_ROUTES).map(([name, { getComponent, getTitle, ...options }]) => (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={getComponent}
            layout={name === EAttendantAppScreen.Home ? undefined : keepErrorInScreen}
            options={{ title: getTitle?.(text) ?? staffTitle, ...options }}
          />
        ))}
      </Stack.Navigator>
    </PauseLoading>
  );
}

const Stack = createNativeStackNavigator<ParamListBase>();
