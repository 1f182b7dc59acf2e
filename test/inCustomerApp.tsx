import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type PropsWithChildren, use, useEffect, useEffectEvent } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AuthContext, navigationRef, PauseLoading, useImpersonationModeContext, useUserImpersonation } from '@/core';
import { CustomerAppProvider } from '@/customer/CustomerAppProvider';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { GlobalAppProvider } from '@/GlobalAppProvider';
import { createStoredSignIn } from './createStoredSignIn';
import { PHONE } from './renderWithTheme';
import { sandbox } from './sandbox';
import { secureEntries } from './secureEntries';

export { getRoute } from './getRoute';

interface Circumstances {
  /** The customer for whom they act, if they are staff: "user-member". */
  actingFor?: string;
  /** What the screen's route was given. */
  params?: object;
  /** The window, in points. */
  window?: { width: number; height: number };
}

/**
 * The customer app around a screen or a hook, for `render` and `renderHook`: signed in is one of the sample people, and
 * the screen lies over the tabs. It appears when the session's data is there, so look for it with `findBy`.
 */
export function inCustomerApp(as = 'member', { actingFor, params, window = PHONE }: Circumstances = {}) {
  for (const [key, text] of createStoredSignIn(sandbox, `${as}@dunbrisk.test`)) secureEntries.set(key, text);

  return ({ children }: PropsWithChildren) => (
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, ...window }, insets: NO_INSETS }}>
      <GlobalAppProvider>
        <ActingFor userId={actingFor}>
          <CustomerAppProvider>
            <PauseLoading>
              <NavigationContainer
                ref={navigationRef}
                initialState={{ index: 1, routes: [{ name: ERootScreens.Root }, { name: 'Here', params }] }}
              >
                <Stack.Navigator screenOptions={{ headerShown: false }}>
                  <Stack.Screen name="Here">{() => children}</Stack.Screen>
                  {Object.values(ERootScreens).map(name => (
                    <Stack.Screen key={name} name={name} component={Elsewhere} />
                  ))}
                </Stack.Navigator>
              </NavigationContainer>
            </PauseLoading>
          </CustomerAppProvider>
        </ActingFor>
      </GlobalAppProvider>
    </SafeAreaProvider>
  );
}

const Stack = createNativeStackNavigator<ParamListBase>();

const Elsewhere = () => null;

function ActingFor({ userId, children }: PropsWithChildren<{ userId?: string }>) {
  const { loggedIn } = use(AuthContext);
  const { impersonatingUserId } = useUserImpersonation();
  const { enterUserImpersonationMode } = useImpersonationModeContext();

  const begin = useEffectEvent(enterUserImpersonationMode);
  useEffect(() => {
    if (loggedIn && userId) begin(userId);
  }, [loggedIn, userId]);

  return impersonatingUserId === userId && children;
}

const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };
