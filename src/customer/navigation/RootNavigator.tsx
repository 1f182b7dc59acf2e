import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useConfigurableText, useZudTheme } from '@/core';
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
          options={({ route }) => ({ ...options, ...getOptions?.(look, route) })}
        />
      ))}
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<ParamListBase>();

/** Whoever navigates to a route that lies further down goes back to it. A second set of tabs would open otherwise. */
function goBackToOpenRoutes<Action extends NavigationAction>({
  getStateForAction,
}: Router<StackNavigationState<ParamListBase>, Action>): Partial<Router<StackNavigationState<ParamListBase>, Action>> {
  return {
    getStateForAction: (state, action, options) =>
      getStateForAction(
        state,
        action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
        options,
      ),
  };
}
