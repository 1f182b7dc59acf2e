import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { EConfigurableText } from '@/common';
import { TEST_IDS, type useConfigurableText, type ZudTheme } from '@/core';
import { AccountSharingNavigatorCustomerApp } from '@/customer/account-sharing/AccountSharingNavigatorCustomerApp';
import { DealsNavigator } from '@/customer/deals/DealsNavigator';
import { Playground } from '@/customer/developer/Playground';
import { DogWashOnboardingNavigator } from '@/customer/dog-wash-onboarding/DogWashOnboardingNavigator';
import { EkGameScreen } from '@/customer/games/EkGameScreen';
import { SpinnerGameScreen } from '@/customer/games/SpinnerGameScreen';
import { GarageNavigator } from '@/customer/garage/GarageNavigator';
import { GiftCardsNavigator } from '@/customer/gift-cards/GiftCardsNavigator';
import { MigrateLicensePlateFound } from '@/customer/legacy-migration/MigrateLicensePlateFound';
import { MigrationNavigator } from '@/customer/legacy-migration/MigrationNavigator';
import { LocationsNavigator } from '@/customer/locations/LocationsNavigator';
import { LoyaltyRewardsNavigator } from '@/customer/loyalty/LoyaltyRewardsNavigator';
import { MenuNavigator } from '@/customer/menu/MenuNavigator';
import { MessageNavigator } from '@/customer/messages/MessageNavigator';
import { WalletNavigator } from '@/customer/money-wallet/WalletNavigator';
import { ManagePaymentMethodsCustomerApp } from '@/customer/payment-methods/ManagePaymentMethodsCustomerApp';
import { PlanNavigator } from '@/customer/plans/PlanNavigator';
import { PrepaidPromotionsNavigator } from '@/customer/prepaid-promotions/PrepaidPromotionsNavigator';
import { ReferralsNavigator } from '@/customer/referrals/ReferralsNavigator';
import { RewardsInitialScreen } from '@/customer/rewards-club/RewardsInitialScreen';
import { RewardsNavigator } from '@/customer/rewards-club/RewardsNavigator';
import { RewardsWashModalScreen } from '@/customer/rewards-club/RewardsWashModalScreen';
import { UserSettingsNavigator } from '@/customer/settings/UserSettingsNavigator';
import { CreateZenDeskTicketCustomerApp } from '@/customer/support/CreateZenDeskTicketCustomerApp';
import { SurveyPopup } from '@/customer/surveys/SurveyPopup';
import { UsageHistoryNavigator } from '@/customer/usage-history/UsageHistoryNavigator';
import { WashWizardNavigator } from '@/customer/wash-wizard/WashWizardNavigator';
import { WebPageScreen } from '@/features/links/WebPageScreen';
import { ERootScreens } from '@/features/navigation/ERootScreens';
import type { RootParamList } from '@/features/navigation/RootParamList';
import { VehicleFormNavigator } from '@/features/vehicle-form/VehicleFormNavigator';
import { getEkDefaultScreenOptions } from '@/ui';
import { ArcadeHeaderLeft } from './ArcadeHeaderLeft';
import { CloseButton } from './CloseButton';
import { CustomerTabRoot } from './CustomerTabRoot';
import { NotFoundScreen } from './NotFoundScreen';

type RootRoute = Exclude<ERootScreens, ERootScreens.AttendantModeRoot | ERootScreens.ReadOnlyCodeRoot>;

interface RootRouteSetup extends Pick<NativeStackNavigationOptions, 'animation' | 'presentation'> {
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
export const ROOT_ROUTES: Record<RootRoute, RootRouteSetup> = {
  [ERootScreens.Root]: {
    getComponent: () => CustomerTabRoot,
    ...SLIDE_UP,
    // The tabs fill it in.
    getOptions: () => ({ headerShown: true, header: () => null }),
  },
  [ERootScreens.NotFound]: { getComponent: () => NotFoundScreen, getOptions: () => ({ title: 'Oops!' }) },
  [ERootScreens.WashWizard]: { getComponent: () => WashWizardNavigator, ...SLIDE_UP },
  [ERootScreens.Game]: { getComponent: () => EkGameScreen, ...SLIDE_UP, getOptions: getGameHeader },
  [ERootScreens.SpinnerGame]: { getComponent: () => SpinnerGameScreen, ...SLIDE_UP, getOptions: getGameHeader },
  [ERootScreens.WebPage]: { getComponent: () => WebPageScreen, ...SLIDE_UP, getOptions: getWebPageHeader },
  [ERootScreens.GiftCards]: { getComponent: () => GiftCardsNavigator, ...SLIDE_UP },
  [ERootScreens.LocationsRoot]: { getComponent: () => LocationsNavigator, ...SLIDE_UP },
  [ERootScreens.UserSettings]: { getComponent: () => UserSettingsNavigator, ...SLIDE_IN },
  [ERootScreens.GarageRoot]: { getComponent: () => GarageNavigator, ...SLIDE_UP },
  [ERootScreens.DealsRoot]: { getComponent: () => DealsNavigator },
  [ERootScreens.PlanRoot]: { getComponent: () => PlanNavigator, ...SLIDE_UP },
  [ERootScreens.ReferralRoot]: { getComponent: () => ReferralsNavigator, ...SLIDE_UP },
  [ERootScreens.DogWashOnboardingRoot]: { getComponent: () => DogWashOnboardingNavigator, ...SLIDE_UP },
  [ERootScreens.LinkedAccountRoot]: { getComponent: () => AccountSharingNavigatorCustomerApp, ...SLIDE_UP },
  [ERootScreens.MenuRoot]: { getComponent: () => MenuNavigator, ...SLIDE_UP },
  [ERootScreens.MessagesRoot]: { getComponent: () => MessageNavigator, ...SLIDE_UP },
  [ERootScreens.UsageHistoryRoot]: { getComponent: () => UsageHistoryNavigator, ...SLIDE_UP },
  [ERootScreens.UpdateCreditCard]: {
    getComponent: () => ManagePaymentMethodsCustomerApp,
    ...SLIDE_UP,
    getOptions: ({ theme }) => ({ ...getCloseHeader(theme, 'Manage Payment Methods'), headerTitleAlign: undefined }),
  },
  [ERootScreens.RewardsRoot]: { getComponent: () => RewardsNavigator },
  [ERootScreens.PrepaidWashesRoot]: { getComponent: () => PrepaidPromotionsNavigator, ...SLIDE_UP },
  [ERootScreens.MigrateExistingPlanRoot]: { getComponent: () => MigrationNavigator, ...SLIDE_UP },
  [ERootScreens.KrsWashScreen]: {
    getComponent: () => RewardsWashModalScreen,
    ...SLIDE_UP,
    getOptions: getRewardsClubHeader,
  },
  [ERootScreens.KrsModal]: { getComponent: () => RewardsInitialScreen, ...SLIDE_UP, getOptions: getRewardsClubHeader },
  [ERootScreens.Survey]: { getComponent: () => SurveyPopup, presentation: 'modal' },
  [ERootScreens.VehicleForm]: { getComponent: () => VehicleFormNavigator, ...SLIDE_IN },
  [ERootScreens.LoyaltyRewardsRoot]: { getComponent: () => LoyaltyRewardsNavigator, ...SLIDE_UP },
  [ERootScreens.WalletRoot]: { getComponent: () => WalletNavigator, ...SLIDE_UP },
  [ERootScreens.PlaygroundRoot]: {
    getComponent: () => Playground,
    ...SLIDE_UP,
    getOptions: ({ theme }) => getCloseHeader(theme, 'Playground'),
  },
  [ERootScreens.CreateTicketScreen]: {
    getComponent: () => CreateZenDeskTicketCustomerApp,
    ...SLIDE_UP,
    getOptions: ({ theme, text }) =>
      getCloseHeader(theme, text(EConfigurableText.HelpTicketNavBarHeader, 'Support Ticket')),
  },
  [ERootScreens.MigrationLicensePlateFound]: {
    getComponent: () => MigrateLicensePlateFound,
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
