import {
  DarkTheme,
  DefaultTheme,
  NavigationContainer,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { type PropsWithChildren, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigationRef, useFirebase } from '@/core';

/** The one container of an app's screens. It tells the analytics which screen comes to the front. */
export function Navigation({ colorScheme, children }: PropsWithChildren<{ colorScheme: 'light' | 'dark' }>) {
  const { logScreenView } = useFirebase();
  const focusedKey = useRef<string>(undefined);

  const followFocus = () => {
    const routes = getFocusedRoutes(navigationRef.getRootState());
    const key = routes.at(-1)?.key;
    const hasChanged = key !== focusedKey.current;
    focusedKey.current = key;
    return hasChanged && routes.map(({ name }) => name).join('/');
  };

  return (
    <View style={styles.container}>
      <NavigationContainer
        ref={navigationRef}
        theme={colorScheme === 'dark' ? DarkTheme : DefaultTheme}
        onReady={followFocus}
        onStateChange={() => {
          const path = followFocus();
          if (path) logScreenView(path);
        }}
      >
        {children}
      </NavigationContainer>
    </View>
  );
}

type State = NavigationState | PartialState<NavigationState>;

/** From the root to the screen in front. */
function getFocusedRoutes(state?: State): State['routes'][number][] {
  const route = state?.routes[state.index ?? 0];
  return route ? [route, ...getFocusedRoutes(route.state)] : [];
}

const styles = StyleSheet.create({ container: { flex: 1 } });
