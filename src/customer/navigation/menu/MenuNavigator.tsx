import { type ParamListBase, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useBrandingContext, useZudTheme } from '@/core';
import { useScreenLoadPopup } from '@/customer/menu/useScreenLoadPopup';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { getEkDefaultScreenOptions, getMenuScreenOptions } from '@/ui';
import { MoreMenuItemsScreen } from './MoreMenuItemsScreen';
import { MENU_ENTRIES } from './menuEntries';

/** The tenant's menu and the screens that it leads to. It stands in a tab, and opens over the tabs too. */
export function MenuNavigator() {
  const theme = useZudTheme();
  const { info, moreMenuOptions } = useBrandingContext();
  const isOverTabs = useRoute().name === ERootScreens.MenuRoot;
  const showPopup = useScreenLoadPopup();

  return (
    <Stack.Navigator screenOptions={getEkDefaultScreenOptions(theme)}>
      <Stack.Screen
        name="Menu"
        component={MoreMenuItemsScreen}
        options={{ ...getMenuScreenOptions(ERootScreens.MenuRoot, theme), headerShown: isOverTabs }}
      />
      {moreMenuOptions.map(option => {
        const { getComponent, getOptions } = MENU_ENTRIES.get(option.name) ?? {};
        return (
          getComponent && (
            <Stack.Screen
              key={option.name}
              name={option.name}
              getComponent={getComponent}
              options={{ title: option.display_name__c ?? '', ...getOptions?.(info) }}
              listeners={{ focus: () => showPopup(option) }}
            />
          )
        );
      })}
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<ParamListBase>();
