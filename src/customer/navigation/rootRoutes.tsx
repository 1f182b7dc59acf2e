import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { EConfigurableText } from '@/common';
import { TEST_IDS, type useConfigurableText, type ZudTheme } from '@/core';
import { MenuNavigator } from '@/customer/menu/MenuNavigator';
import { CreateZenDeskTicketCustomerApp } from '@/customer/support/CreateZenDeskTicketCustomerApp';
import { ERootScreens } from '@/features/navigation/ERootScreens';
import type { RootParamList } from '@/features/navigation/RootParamList';
import { getEkDefaultScreenOptions } from '@/ui';
import { ArcadeHeaderLeft } from './ArcadeHeaderLeft';
import { CloseButton } from './CloseButton';
import { ComingSoonRoute } from './ComingSoonRoute';
import { CustomerTabRoot } from './CustomerTabRoot';
import { NotFoundScreen } from './NotFoundScreen';

type RootRoute = Exclude<ERootScreens, ERootScreens.AttendantModeRoot | ERootScreens.ReadOnlyCodeRoot>;

interface RootRouteSetup extends Pick<NativeStackNavigationOptions, 'animation' | 'presentation'> {
  component: ComponentType;
  getOptions?: (look: Look, route: RouteProp<Record<string, object | undefined>>) => NativeStackNavigationOptions;
}

interface Look {
  theme: ZudTheme;
  text: ReturnType<typeof useConfigurableText>;
}

const SLIDE_UP = { animation: 'slide_from_bottom' } as const;
const SLIDE_IN = { animation: 'slide_from_right' } as const;

/** The first is shown at the start. A feature puts its screen in the place of `ComingSoonRoute` when it is built. */
export const ROOT_ROUTES: Record<RootRoute, RootRouteSetup> = {
  [ERootScreens.Root]: {
    component: CustomerTabRoot,
    ...SLIDE_UP,
    // The tabs fill it in.
    getOptions: () => ({ headerShown: true, header: () => null }),
  },
  [ERootScreens.NotFound]: { component: NotFoundScreen, getOptions: () => ({ title: 'Oops!' }) },
  [ERootScreens.WashWizard]: { component: ComingSoonRoute, ...SLIDE_UP },
  [ERootScreens.Game]: { component: ComingSoonRoute, ...SLIDE_UP, getOptions: getGameHeader },
  [ERootScreens.SpinnerGame]: { component: ComingSoonRoute, ...SLIDE_UP, getOptions: getGameHeader },
  [ERootScreens.WebPage]: { component: ComingSoonRoute, ...SLIDE_UP, getOptions: getWebPageHeader },
  [ERootScreens.GiftCards]: { component: ComingSoonRoute, ...SLIDE_UP },
  [ERootScreens.LocationsRoot]: { component: ComingSoonRoute, ...SLIDE_UP },
  [ERootScreens.UserSettings]: { component: ComingSoonRoute, ...SLIDE_IN },
  [ERootScreens.GarageRoot]: { component: ComingSoonRoute, ...SLIDE_UP },
  [ERootScreens.DealsRoot]: { component: ComingSoonRoute },
  [ERootScreens.PlanRoot]: { component: ComingSoonRoute, ...SLIDE_UP },
  [ERootScreens.ReferralRoot]: { component: ComingSoonRoute, ...SLIDE_UP },
  [ERootScreens.DogWashOnboardingRoot]: { component: ComingSoonRoute, ...SLIDE_UP },
  [ERootScreens.LinkedAccountRoot]: { component: ComingSoonRoute, ...SLIDE_UP },
  [ERootScreens.MenuRoot]: { component: MenuNavigator, ...SLIDE_UP },
  [ERootScreens.MessagesRoot]: { component: ComingSoonRoute, ...SLIDE_UP },
  [ERootScreens.UsageHistoryRoot]: { component: ComingSoonRoute, ...SLIDE_UP },
  [ERootScreens.UpdateCreditCard]: {
    component: ComingSoonRoute,
    ...SLIDE_UP,
    getOptions: ({ theme }) => ({ ...getCloseHeader(theme, 'Manage Payment Methods'), headerTitleAlign: undefined }),
  },
  [ERootScreens.RewardsRoot]: { component: ComingSoonRoute },
  [ERootScreens.PrepaidWashesRoot]: { component: ComingSoonRoute, ...SLIDE_UP },
  [ERootScreens.KrsWashScreen]: { component: ComingSoonRoute, ...SLIDE_UP, getOptions: getRewardsClubHeader },
  [ERootScreens.KrsModal]: { component: ComingSoonRoute, ...SLIDE_UP, getOptions: getRewardsClubHeader },
  [ERootScreens.MigrateExistingPlanRoot]: { component: ComingSoonRoute, ...SLIDE_UP },
  [ERootScreens.Survey]: { component: ComingSoonRoute, presentation: 'modal' },
  [ERootScreens.VehicleForm]: { component: ComingSoonRoute, ...SLIDE_IN },
  [ERootScreens.LoyaltyRewardsRoot]: { component: ComingSoonRoute, ...SLIDE_UP },
  [ERootScreens.WalletRoot]: { component: ComingSoonRoute, ...SLIDE_UP },
  [ERootScreens.PlaygroundRoot]: {
    component: ComingSoonRoute,
    ...SLIDE_UP,
    getOptions: ({ theme }) => getCloseHeader(theme, 'Playground'),
  },
  [ERootScreens.CreateTicketScreen]: {
    component: CreateZenDeskTicketCustomerApp,
    ...SLIDE_UP,
    getOptions: ({ theme, text }) =>
      getCloseHeader(theme, text(EConfigurableText.HelpTicketNavBarHeader, 'Support Ticket')),
  },
  [ERootScreens.MigrationLicensePlateFound]: {
    component: ComingSoonRoute,
    getOptions: ({ theme }) => ({
      ...getEkDefaultScreenOptions(theme),
      headerShown: true,
      title: 'Migrate Existing Plan',
    }),
  },
};

const WITHOUT_BACK_ARROW = { headerBackVisible: false, headerLeft: () => null } as const;

function getCloseHeader(theme: ZudTheme, title: string): NativeStackNavigationOptions {
  return {
    ...getEkDefaultScreenOptions(theme),
    ...WITHOUT_BACK_ARROW,
    headerShown: true,
    title,
    headerRight: () => <CloseButton testID={TEST_IDS.Navigation_IconButton_CloseModalHeaderRight} color="white" />,
  };
}

function getRewardsClubHeader({ theme, text }: Look) {
  return getCloseHeader(theme, text(EConfigurableText.KrsModalHeaderText));
}

function getGameHeader(): NativeStackNavigationOptions {
  return {
    headerShown: true,
    title: '',
    headerBackVisible: false,
    headerLeft: () => <ArcadeHeaderLeft />,
    headerRight: () => <CloseButton testID={TEST_IDS.Navigation_IconButton_GameCloseHeaderRight} />,
  };
}

function getWebPageHeader({ theme }: Look, { params }: { params?: object }): NativeStackNavigationOptions {
  const { title }: Partial<RootParamList[ERootScreens.WebPage]> = params ?? {};
  return {
    ...getCloseHeader(theme, title ?? ''),
    headerRight: () => <CloseButton testID={TEST_IDS.Navigation_IconButton_CloseWebpage} color="white" />,
  };
}
