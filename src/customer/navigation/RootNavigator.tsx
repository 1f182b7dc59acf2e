import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useConfigurableText, useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { goBackToOpenRoutes } from '@/features/navigation/goBackToOpenRoutes';
import { openedScreen } from '@/features/support/ScreenBoundary';
import { ROOT_ROUTES } from './rootRoutes';

/** The customer app's screens: the tabs, and what opens over them from anywhere. */
export function RootNavigator() {
  const look = { theme: useZudTheme(), text: useConfigurableText() };

  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} UNSTABLE_router={goBackToOpenRoutes}>
      {Object.entries(ROOT_ROUTES).map(([name, { getComponent, getOptions, ...options }]) => (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={getComponent}
          layout={name === ERootScreens.Root ? undefined : openedScreen}
          options={({ route }) => ({ ...options, ...getOptions?.(look, route) })}
        />
      ))}
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<ParamListBase>();
