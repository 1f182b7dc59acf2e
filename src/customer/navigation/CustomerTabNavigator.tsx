import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { enableScreens } from 'react-native-screens';
import { type MenuOption, useToRef, useZudTheme } from '@/core';
import { useScreenLoadPopup } from '@/customer/menu/useScreenLoadPopup';
import { useShowPaidCodeAtStart } from '@/customer/wash-tab/useShowPaidCodeAtStart';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { FinishLoading } from '@/features/navigation/FinishLoading';
import { ScreenBoundary } from '@/features/support/ScreenBoundary';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { PageRefreshProvider, useIsFocusedEffect } from '@/ui';
import { BelowHeader } from './BelowHeader';
import { useInitialPageContext } from './InitialPageContext';
// Runs now, not at the first use: a browser begins to fetch the other screens.
import './screens';
import { getTabBarOptions, getTabOptions } from './tabBarOptions';
import { useBottomTabScreens } from './useBottomTabScreens';
import { useHandleInitialNavAndRoute } from './useHandleInitialNavAndRoute';
import { useInitializePopups } from './useInitializePopups';
import { useOpenWash } from './useOpenWash';

// Browsers would keep the other tabs' controls within reach of the Tab key and of screen readers.
if (Platform.OS === 'web') enableScreens();

/** Ends the start of the app. */
export function CustomerTabNavigator() {
  const theme = useZudTheme();
  const tabs = useBottomTabScreens();
  // The session's data changes often at the start. Held by reference, this doesn't draw all tabs again each time.
  const openWash = useToRef(useOpenWash());
  const activity = useToRef(useUserActivity());
  const { removeInitialPageInStorage } = useInitialPageContext();

  useInitializePopups();
  useShowPaidCodeAtStart();
  useEffect(() => {
    removeInitialPageInStorage().catch(() => {
      // Reported. The page then opens once more at the next start.
    });
  }, [removeInitialPageInStorage]);
  const { initialRoute } = useHandleInitialNavAndRoute();
  const areTabsDrawn = useAreTabsDrawn();

  const [firstTab] = tabs;
  if (!firstTab) {
    return (
      <FinishLoading>
        <SomethingWentWrongScreen />
      </FinishLoading>
    );
  }

  return (
    <FinishLoading>
      <Tab.Navigator
        initialRouteName={(tabs.find(({ routeName }) => routeName === initialRoute) ?? firstTab).routeName}
        screenOptions={{ headerShown: false, ...getTabBarOptions(theme) }}
        layout={({ state, children }) => (
          <BelowHeader focusedTab={state.routes[state.index]?.name}>{children}</BelowHeader>
        )}
        screenLayout={({ children, route }) => (
          <PageRefreshProvider>
            <ScreenLoadPopup option={tabs.find(({ routeName }) => routeName === route.name)?.option} />
            <ScreenBoundary>{areTabsDrawn && children}</ScreenBoundary>
          </PageRefreshProvider>
        )}
        // The app as a whole keeps clear of the device's lower edge.
        safeAreaInsets={{ bottom: 0 }}
      >
        {tabs.map(({ routeName, getComponent, ...tab }) => (
          <Tab.Screen
            key={routeName}
            name={routeName}
            getComponent={getComponent}
            options={{ ...getTabOptions(tab), popToTopOnBlur: routeName === 'Menu' }}
            listeners={({ navigation }) => ({
              focus: () => {
                if (routeName !== 'Wash') activity.current.offerCodeAgain();
              },
              tabPress: event => {
                if (routeName === 'Wash') {
                  event.preventDefault();
                  openWash.current(!navigation.isFocused());
                }
                if (routeName === 'Menu') {
                  event.preventDefault();
                  navigation.navigate('Menu', { screen: 'Menu', pop: true });
                }
              },
            })}
          />
        ))}
      </Tab.Navigator>
    </FinishLoading>
  );
}

/** The tenant may have one for a tab that comes to the front: also for the first, whose focus no event tells of. */
function ScreenLoadPopup({ option }: { option?: MenuOption }) {
  const showPopup = useScreenLoadPopup();

  useIsFocusedEffect(() => {
    if (option) showPopup(option);
  }, [option?.external_id__c]);
  return null;
}

/** The tabs can be used a moment sooner when the first screen is drawn after them. */
function useAreTabsDrawn() {
  const [areTabsDrawn, setAreTabsDrawn] = useState(false);

  useEffect(() => {
    const frame = requestAnimationFrame(() => setAreTabsDrawn(true));
    return () => cancelAnimationFrame(frame);
  }, []);

  return areTabsDrawn;
}

const Tab = createBottomTabNavigator<ParamListBase>();
