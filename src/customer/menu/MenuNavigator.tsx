import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { useBrandingContext, useZudTheme } from '@/core';
import { ComingSoonScreen } from '@/features/navigation/ComingSoonScreen';
import { getEkDefaultScreenOptions } from '@/ui';
import { MenuLocationsScreen } from './MenuLocationsScreen';
import { MoreMenuItemsScreen } from './MoreMenuItemsScreen';
import { useScreenLoadPopup } from './useScreenLoadPopup';

/** The tenant's menu and the screens that it leads to. It stands in a tab, and opens over the tabs too. */
export function MenuNavigator() {
  const theme = useZudTheme();
  const { moreMenuOptions } = useBrandingContext();
  const showPopup = useScreenLoadPopup();

  return (
    <Stack.Navigator screenOptions={getEkDefaultScreenOptions(theme)}>
      <Stack.Screen name="Menu" component={MoreMenuItemsScreen} options={{ headerShown: false }} />
      {moreMenuOptions.map(option => {
        const component = SCREENS.get(option.name);
        return (
          component && (
            <Stack.Screen
              key={option.name}
              name={option.name}
              component={component}
              options={{ title: option.display_name__c ?? '' }}
              listeners={{ focus: () => showPopup(option) }}
            />
          )
        );
      })}
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<ParamListBase>();

/** A feature puts its screen in here when it is built. */
const SCREENS = new Map<string, ComponentType>([
  ['UserSettings', ComingSoonScreen],
  ['Prepaid Washes', ComingSoonScreen],
  ['Locations', MenuLocationsScreen],
  ['Dev', ComingSoonScreen],
  ['Terms & Help', ComingSoonScreen],
  ['Tell a Friend and Earn $', ComingSoonScreen],
  ['About', ComingSoonScreen],
  ['My Usage History', ComingSoonScreen],
  ['Remote Activation', ComingSoonScreen],
  ['LinkedAccounts', ComingSoonScreen],
  ['Gift Cards', ComingSoonScreen],
  ['Garage', ComingSoonScreen],
  ['KrsRewardsMore', ComingSoonScreen],
  ['MigrateExistingPlan', ComingSoonScreen],
  ['Wallet', ComingSoonScreen],
  ['LoyaltyRewards', ComingSoonScreen],
  ['DealsMore', ComingSoonScreen],
  ['MessagesMore', ComingSoonScreen],
  ['GamesMore', ComingSoonScreen],
]);
