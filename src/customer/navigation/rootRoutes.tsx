import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { EConfigurableText } from '@/common';
import { TEST_IDS, type useConfigurableText, type ZudTheme } from '@/core';
import { WebPageScreen } from '@/customer/links/WebPageScreen';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import type { RootParamList } from '@/customer/routes/RootParamList';
import type { VehicleFormRoute } from '@/features/vehicle-form/useVehicleFormRoutes';
import { getEkDefaultScreenOptions } from '@/ui';
import { ArcadeHeaderLeft } from './ArcadeHeaderLeft';
import { CloseButton } from './CloseButton';
import { CustomerTabRoot } from './CustomerTabRoot';
import { MenuNavigator } from './menu/MenuNavigator';
import { NotFoundScreen } from './NotFoundScreen';
import { screens } from './screens';

type RootRoute = Exclude<ERootScreens, ERootScreens.AttendantModeRoot | ERootScreens.ReadOnlyCodeRoot>;

interface RootRouteSetup extends Pick<NativeStackNavigationOptions, 'animation'> {
  /** The screen is loaded when it is first opened. */
  getComponent: () => ComponentType;
  getOptions?: (look: Look, route: RouteProp<Record<string, object | undefined>>) => NativeStackNavigationOptions;
}

interface Look {
  theme: ZudTheme;
  text: ReturnType<typeof useConfigurableText>;
}

const SLIDE_UP = { animation: 'slide_from_bottom' } as const;
const SLIDE_IN = { animation: 'slide_from_right' } as const;

/** The first is shown at the start. */
export const ROOT_ROUTES: Record<RootRoute | keyof VehicleFormRoute, RootRouteSetup> = {
  [ERootScreens.Root]: {
    getComponent: () => CustomerTabRoot,
    ...SLIDE_UP,
    // The tabs fill the header in.
    getOptions: () => ({ headerShown: true, header: () => null }),
  },
  [ERootScreens.NotFound]: { getComponent: () => NotFoundScreen, getOptions: () => ({ title: 'Oops!' }) },
  [ERootScreens.WashWizard]: { getComponent: () => screens.WashWizardNavigator, ...SLIDE_UP },
  [ERootScreens.Game]: { getComponent: () => screens.EkGameScreen, ...SLIDE_UP, getOptions: getGameHeader },
  [ERootScreens.SpinnerGame]: { getComponent: () => screens.SpinnerGameScreen, ...SLIDE_UP, getOptions: getGameHeader },
  [ERootScreens.WebPage]: { getComponent: () => WebPageScreen, ...SLIDE_UP, getOptions: getWebPageHeader },
  [ERootScreens.GiftCards]: { getComponent: () => screens.GiftCardsNavigator, ...SLIDE_UP },
  [ERootScreens.LocationsRoot]: { getComponent: () => screens.LocationsNavigator, ...SLIDE_UP },
  [ERootScreens.UserSettings]: { getComponent: () => screens.UserSettingsNavigator, ...SLIDE_IN },
  [ERootScreens.GarageRoot]: { getComponent: () => screens.GarageNavigator, ...SLIDE_UP },
  [ERootScreens.DealsRoot]: { getComponent: () => screens.DealsNavigator },
  [ERootScreens.PlanRoot]: { getComponent: () => screens.PlanNavigator, ...SLIDE_UP },
  [ERootScreens.ReferralRoot]: { getComponent: () => screens.ReferralsNavigator, ...SLIDE_UP },
  [ERootScreens.DogWashOnboardingRoot]: { getComponent: () => screens.DogWashOnboardingNavigator, ...SLIDE_UP },
  [ERootScreens.LinkedAccountRoot]: { getComponent: () => screens.AccountSharingNavigatorCustomerApp, ...SLIDE_UP },
  [ERootScreens.MenuRoot]: { getComponent: () => MenuNavigator, ...SLIDE_UP },
  [ERootScreens.MessagesRoot]: { getComponent: () => screens.MessageNavigator, ...SLIDE_UP },
  [ERootScreens.UsageHistoryRoot]: { getComponent: () => screens.UsageHistoryNavigator, ...SLIDE_UP },
  [ERootScreens.UpdateCreditCard]: {
    getComponent: () => screens.ManagePaymentMethodsCustomerApp,
    ...SLIDE_UP,
    getOptions: ({ theme }) => ({ ...getCloseHeader(theme, 'Manage Payment Methods'), headerTitleAlign: undefined }),
  },
  [ERootScreens.RewardsRoot]: { getComponent: () => screens.RewardsNavigator },
  [ERootScreens.PrepaidWashesRoot]: { getComponent: () => screens.PrepaidPromotionsNavigator, ...SLIDE_UP },
  [ERootScreens.MigrateExistingPlanRoot]: { getComponent: () => screens.MigrationNavigator, ...SLIDE_UP },
  [ERootScreens.KrsWashScreen]: {
    getComponent: () => screens.RewardsWashModalScreen,
    ...SLIDE_UP,
    getOptions: getRewardsClubHeader,
  },
  [ERootScreens.KrsModal]: {
    getComponent: () => screens.RewardsInitialScreen,
    ...SLIDE_UP,
    getOptions: getRewardsClubHeader,
  },
  [ERootScreens.Survey]: { getComponent: () => screens.SurveyPopup, ...SLIDE_UP },
  [ERootScreens.VehicleForm]: { getComponent: () => screens.VehicleFormNavigator, ...SLIDE_IN },
  [ERootScreens.LoyaltyRewardsRoot]: { getComponent: () => screens.LoyaltyRewardsNavigator, ...SLIDE_UP },
  [ERootScreens.WalletRoot]: { getComponent: () => screens.WalletNavigator, ...SLIDE_UP },
  [ERootScreens.PlaygroundRoot]: {
    getComponent: () => screens.Playground,
    ...SLIDE_UP,
    getOptions: ({ theme }) => getCloseHeader(theme, 'Playground'),
  },
  [ERootScreens.CreateTicketScreen]: {
    getComponent: () => screens.CreateZenDeskTicketCustomerApp,
    ...SLIDE_UP,
    getOptions: ({ theme, text }) =>
      getCloseHeader(theme, text(EConfigurableText.HelpTicketNavBarHeader, 'Support Ticket', 'mayBeEmpty')),
  },
  [ERootScreens.MigrationLicensePlateFound]: {
    getComponent: () => screens.MigrateLicensePlateFound,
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
  return getCloseHeader(theme, text(EConfigurableText.KrsModalHeaderText, 'Rewards', 'mayBeEmpty'));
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
