import type { NavigatorScreenParams, ParamListBase } from '@react-navigation/native';
import type { AccountSharingParamList } from '@/features/account-sharing/AccountSharingParamList';
import type { RecurringPaymentDetails } from '@/features/payment-methods/RecurringPaymentDetails';
import type { Survey } from '@/features/popups/Survey';
import type { EVehicleFormRouteName } from '@/features/vehicle-form/EVehicleFormRouteName';
import type { EUserSettingsScreens } from '@/ui';
import type { DealsParamList } from './DealsParamList';
import type { ERootScreens } from './ERootScreens';
import type { GarageParamList } from './GarageParamList';
import type { GiftCardsParamList } from './GiftCardsParamList';
import type { LocationsParamList } from './LocationsParamList';
import type { LoyaltyRewardsParamList } from './LoyaltyRewardsParamList';
import type { MessagesParamList } from './MessagesParamList';
import type { MigrationParamList } from './MigrationParamList';
import type { PlanStackParamList } from './PlanStackParamList';
import type { PrepaidPromotionsParamList } from './PrepaidPromotionsParamList';
import type { UsageHistoryParamList } from './UsageHistoryParamList';
import type { WashWizardParamList } from './WashWizardParamList';

/** What each route of the root stack takes. Most hold a stack of their own and take the name of one of its routes. */
export type RootParamList = {
  [ERootScreens.Root]: AnyNestedRoute | undefined;
  [ERootScreens.NotFound]: undefined;
  [ERootScreens.WashWizard]: NavigatorScreenParams<WashWizardParamList>;
  [ERootScreens.Game]: { url?: string };
  [ERootScreens.WebPage]: { title: string; url: string };
  [ERootScreens.SpinnerGame]: { url?: string };
  [ERootScreens.GiftCards]: NavigatorScreenParams<GiftCardsParamList>;
  [ERootScreens.LocationsRoot]: NavigatorScreenParams<LocationsParamList>;
  [ERootScreens.UserSettings]: NavigatorScreenParams<Record<EUserSettingsScreens, object | undefined>>;
  [ERootScreens.GarageRoot]: NavigatorScreenParams<GarageParamList>;
  [ERootScreens.DealsRoot]: NavigatorScreenParams<DealsParamList>;
  [ERootScreens.PlanRoot]: NavigatorScreenParams<PlanStackParamList>;
  [ERootScreens.ReferralRoot]: NavigatorScreenParams<{ ReferralActivity: undefined }>;
  [ERootScreens.DogWashOnboardingRoot]: NavigatorScreenParams<{ DogWashOnboarding: undefined }>;
  [ERootScreens.LinkedAccountRoot]: NavigatorScreenParams<AccountSharingParamList>;
  [ERootScreens.MenuRoot]: AnyNestedRoute;
  [ERootScreens.MessagesRoot]: NavigatorScreenParams<MessagesParamList>;
  [ERootScreens.UsageHistoryRoot]: NavigatorScreenParams<UsageHistoryParamList>;
  [ERootScreens.UpdateCreditCard]: { paymentDetails?: RecurringPaymentDetails } | undefined;
  [ERootScreens.AttendantModeRoot]: undefined;
  [ERootScreens.RewardsRoot]: AnyNestedRoute | undefined;
  [ERootScreens.PrepaidWashesRoot]: NavigatorScreenParams<PrepaidPromotionsParamList>;
  [ERootScreens.KrsWashScreen]: undefined;
  [ERootScreens.KrsModal]: undefined;
  [ERootScreens.MigrateExistingPlanRoot]: NavigatorScreenParams<MigrationParamList>;
  [ERootScreens.Survey]: { survey: Survey; customButtonText?: string };
  [ERootScreens.VehicleForm]: NavigatorScreenParams<Record<EVehicleFormRouteName, undefined>>;
  [ERootScreens.ReadOnlyCodeRoot]: undefined;
  [ERootScreens.LoyaltyRewardsRoot]: NavigatorScreenParams<LoyaltyRewardsParamList>;
  [ERootScreens.WalletRoot]: NavigatorScreenParams<{ Initial: undefined; WalletHistory: undefined }>;
  [ERootScreens.PlaygroundRoot]: undefined;
  [ERootScreens.CreateTicketScreen]: { screen: ERootScreens.CreateTicketScreen } | undefined;
  [ERootScreens.MigrationLicensePlateFound]: undefined;
};

/** For stacks whose routes are named by the feature that they belong to. */
type AnyNestedRoute = NavigatorScreenParams<ParamListBase>;
