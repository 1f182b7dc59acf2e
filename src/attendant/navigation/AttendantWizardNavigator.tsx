import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { ExteriorSessionsProvider } from '@/attendant/sessions/lists/ExteriorSessionsProvider';
import { InteriorSessionsProvider } from '@/attendant/sessions/lists/InteriorSessionsProvider';
import { TunnelSessionsProvider } from '@/attendant/sessions/TunnelSessionsProvider';
import { AttendantModeOverflowMenu } from '@/attendant/shell/menu/AttendantModeOverflowMenu';
import { RetailWashNavToCheckoutProvider } from '@/attendant/wash-sale/checkout/RetailWashNavToCheckoutProvider';
import { useConfigurableText, useZudTheme } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useRetentionOffer } from '@/features/membership-management/retention/RetentionOfferContext';
import { RetentionOfferProvider } from '@/features/membership-management/retention/RetentionOfferProvider';
import { openedScreen } from '@/features/support/ScreenBoundary';
import { getAttendantAppMenuScreenOptions, withProviders } from '@/ui';
import { AttendantWizardGlobalContextProvider } from './AttendantWizardGlobalContextProvider';
import { endSaleAtStart } from './endSaleAtStart';
import { WIZARD_ROUTES } from './wizardRoutes';

/** Staff serve one car here, from its arrival to its receipt. All that the providers hold goes when it's left. */
export const AttendantWizardNavigator = withProviders(
  AttendantWizardGlobalContextProvider,
  TunnelSessionsProvider,
  InteriorSessionsProvider,
  ExteriorSessionsProvider,
  RetentionOfferProvider,
  RetailWashNavToCheckoutProvider,
)(WizardStack);

function WizardStack() {
  const theme = useZudTheme();
  const look = {
    site: useLocationContext().currentLocation,
    text: useConfigurableText(),
    customer: useUserContextAttendantApp().impersonatedUserZudContext?.mobileUser,
    retentionOffer: useRetentionOffer().retentionOffer,
  };

  return (
    <Stack.Navigator
      screenOptions={{ ...getAttendantAppMenuScreenOptions(theme), freezeOnBlur: true }}
      UNSTABLE_router={endSaleAtStart}
    >
      {Object.entries(WIZARD_ROUTES).map(
        ([name, { getComponent, getTitle, getHeaderShown, replacesMenu, ...options }]) => (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={getComponent}
            layout={openedScreen}
            options={{
              ...options,
              ...(getTitle && { title: getTitle(look) }),
              ...(getHeaderShown && { headerShown: getHeaderShown(look) }),
            }}
            listeners={replacesMenu ? replaceMenu : undefined}
          />
        ),
      )}
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<ParamListBase>();

interface Screen {
  navigation: NativeStackNavigationProp<ParamListBase>;
  route: RouteProp<ParamListBase>;
}

/** In the attendant app's own header, above the wizard's, which has a way out of its own there. */
function replaceMenu({ navigation }: Screen) {
  const header = navigation.getParent();
  const showMenu = () => header?.setOptions({ headerRight: () => <AttendantModeOverflowMenu /> });
  return {
    focus: () => header?.setOptions({ headerRight: () => null }),
    blur: showMenu,
    beforeRemove: showMenu,
  };
}
