import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { PropsWithChildren, ReactElement } from 'react';
import { View } from 'react-native';
import { EConfigurableText } from '@/common';
import { useBrandingContext, useConfigurableText, useZudTheme } from '@/core';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { openWashTab } from '@/customer/routes/openWashTab';
import type { WashTabParamList } from '@/customer/routes/WashTabParamList';
import { WizardHeaderIcon } from '@/customer/wash-wizard/headers/WizardHeaderIcon';
import { WizardHeaderRightClose } from '@/customer/wash-wizard/headers/WizardHeaderRightClose';
import { useWashWizardSession } from '@/customer/wash-wizard/WashWizardSessionContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { goBackToOpenRoutes } from '@/features/navigation/goBackToOpenRoutes';
import { SalesDisabledScreen } from '@/features/support/SalesDisabledScreen';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';
import { getEkDefaultScreenOptions } from '@/ui';
import { FollowSite } from './FollowSite';
import { EkFindLocationScreen } from './find-location/EkFindLocationScreen';
import { EkLocationNotFoundScreen } from './find-location/EkLocationNotFoundScreen';
import { RwSelectLocationScreen } from './find-location/RwSelectLocationScreen';
import { SelectServiceScreen } from './select-service/SelectServiceScreen';
import { UnusedCodeFooter } from './UnusedCodeFooter';
import { WashScreen } from './WashScreen';

/** The wash tab, from the question where to the question what. */
export function WashNavigator() {
  const theme = useZudTheme();
  const text = useConfigurableText();
  const { info } = useBrandingContext();
  const { currentLocation } = useLocationContext();
  const { wizardLocation, isRemoteWash } = useWashWizardSession();
  const { selectedIsAccountMember } = useMemberContext();
  const { totalCount } = useWashWalletContext();

  // The washes of a site stay when the phone takes itself for a little off it.
  const isAtSite = !!currentLocation || (!!wizardLocation && !isRemoteWash);
  const canBuyRemotely = !!info?.allow_remote_wash && !isAtSite;
  const selectSite = text(EConfigurableText.RemoteWashSelectLocationHeader, 'Choose a Site', 'mayBeEmpty');
  const title =
    totalCount > 0 ? text(EConfigurableText.WashWalletNavigationHeader, 'Wash Wallet', 'mayBeEmpty') : selectSite;
  const closeable = { ...WITHOUT_BACK, headerRight: () => <WizardHeaderRightClose /> };

  return (
    <Stack.Navigator
      initialRouteName="Initial"
      UNSTABLE_router={goBackToOpenRoutes}
      layout={withUnusedCode}
      screenOptions={{ ...getEkDefaultScreenOptions(theme), headerShown: false }}
    >
      <Stack.Screen
        name="Initial"
        component={WashScreen}
        options={({ route }) => ({
          title,
          headerShown: (canBuyRemotely && selectedIsAccountMember) || totalCount > 0,
          animation: getAnimation(route.params),
        })}
      />
      <Stack.Screen
        name="FindLocation"
        component={EkFindLocationScreen}
        layout={followed}
        options={{ title, headerShown: canBuyRemotely }}
      />
      <Stack.Screen
        name="RwSelectLocation"
        component={RwSelectLocationScreen}
        options={{ title: selectSite, headerShown: true, ...closeable }}
      />
      <Stack.Screen
        name="SelectService"
        component={SelectServiceScreen}
        layout={followed}
        options={({ route }) => ({
          title: 'Select Service',
          headerShown: canBuyRemotely,
          animation: getAnimation(route.params),
          ...closeable,
        })}
      />
      <Stack.Screen name="LocationNotFound" component={EkLocationNotFoundScreen} layout={followed} />
      <Stack.Screen
        name="SalesDisabled"
        component={SalesDisabledScreen}
        options={{ title: 'Requested Transaction Disabled', headerShown: true, headerLeft: () => <StartOver /> }}
      />
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<WashTabParamList>();

const withUnusedCode = ({ children }: PropsWithChildren) => (
  <>
    <View style={{ flex: 1 }}>{children}</View>
    <UnusedCodeFooter />
  </>
);

const followed = ({ children }: { children: ReactElement }) => <FollowSite>{children}</FollowSite>;

const WITHOUT_BACK = { headerBackVisible: false, headerLeft: () => null } as const;

const getAnimation = (params?: { disableAnimation?: boolean }) => (params?.disableAnimation ? 'none' : 'default');

function StartOver() {
  return <WizardHeaderIcon name="arrow-left" accessibilityLabel="Go back" onPress={() => openWashTab('Initial')} />;
}
