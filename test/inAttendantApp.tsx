import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type PropsWithChildren, use, useEffect, useEffectEvent } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AttendantAppProvider } from '@/attendant/AttendantAppProvider';
import type { ServedCustomer, ServeOptions } from '@/attendant/acting-for/Served';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { AttendantWizardGlobalContextProvider } from '@/attendant/navigation/AttendantWizardGlobalContextProvider';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { ExteriorSessionsProvider } from '@/attendant/sessions/lists/ExteriorSessionsProvider';
import { InteriorSessionsProvider } from '@/attendant/sessions/lists/InteriorSessionsProvider';
import { TunnelSessionsProvider } from '@/attendant/sessions/TunnelSessionsProvider';
import { RetailWashNavToCheckoutProvider } from '@/attendant/wash-sale/checkout/RetailWashNavToCheckoutProvider';
import { AuthContext, navigationRef, PauseLoading, useAppModeContext } from '@/core';
import { RetentionOfferProvider } from '@/features/membership-management/retention/RetentionOfferProvider';
import { GlobalAppProvider } from '@/GlobalAppProvider';
import { combineComponents } from '@/ui';
import { createStoredSignIn } from './createStoredSignIn';
import { sandbox } from './sandbox';
import { secureEntries } from './secureEntries';

interface Circumstances extends ServeOptions {
  /** The customer at the lane: "user-member". Without one the app acts for nobody. */
  serving?: string | ServedCustomer;
  /** What the screen's route was given. */
  params?: object;
  /** The window, in points. */
  window?: { width: number; height: number };
}

/**
 * The attendant app's wizard around a screen or a hook, for `render` and `renderHook`: signed in is one of the sample
 * staff, at a site. It appears when the session's data is there, so look for it with `findBy`.
 */
export function inAttendantApp(as = 'attendant', { serving, params, window = TABLET, ...options }: Circumstances = {}) {
  for (const [key, text] of createStoredSignIn(sandbox, `${as}@dunbrisk.test`)) secureEntries.set(key, text);

  return ({ children }: PropsWithChildren) => (
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, ...window }, insets: NO_INSETS }}>
      <GlobalAppProvider>
        <InAttendantMode>
          <NavigationContainer
            ref={navigationRef}
            initialState={{ index: 1, routes: [{ name: EAttendantAppScreen.Home }, { name: 'Here', params }] }}
          >
            <AttendantAppProvider>
              <PauseLoading>
                <Serving customer={typeof serving === 'string' ? { userId: serving } : serving} options={options}>
                  <Stack.Navigator screenOptions={{ headerShown: false }}>
                    <Stack.Screen name="Here">{() => <WizardProviders>{children}</WizardProviders>}</Stack.Screen>
                    {ELSEWHERE.map(name => (
                      <Stack.Screen key={name} name={name} component={Elsewhere} />
                    ))}
                  </Stack.Navigator>
                </Serving>
              </PauseLoading>
            </AttendantAppProvider>
          </NavigationContainer>
        </InAttendantMode>
      </GlobalAppProvider>
    </SafeAreaProvider>
  );
}

const TABLET = { width: 1180, height: 820 };
const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

const WizardProviders = combineComponents(
  AttendantWizardGlobalContextProvider,
  TunnelSessionsProvider,
  InteriorSessionsProvider,
  ExteriorSessionsProvider,
  RetentionOfferProvider,
  RetailWashNavToCheckoutProvider,
);

const Stack = createNativeStackNavigator<ParamListBase>();
const ELSEWHERE = [...new Set([...Object.values(EAttendantAppScreen), ...Object.values(EAttendantWizardScreens)])];
const Elsewhere = () => null;

function InAttendantMode({ children }: PropsWithChildren) {
  const { loggedIn } = use(AuthContext);
  const { appMode, enterAttendantMode } = useAppModeContext();

  const enter = useEffectEvent(enterAttendantMode);
  useEffect(() => {
    if (loggedIn) enter();
  }, [loggedIn]);

  return loggedIn && appMode === 'Attendant' && children;
}

function Serving({
  customer,
  options,
  children,
}: PropsWithChildren<{ customer?: ServedCustomer; options: ServeOptions }>) {
  const { served, serve } = useServed();

  const begin = useEffectEvent(() => serve(customer, options));
  useEffect(() => begin(), []);

  return served.sale > 0 && children;
}
