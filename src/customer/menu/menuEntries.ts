import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { EAccountType } from '@/common';
import type { TenantInformation } from '@/core';
import { AccountSharingHomeCustomerApp } from '@/customer/account-sharing/AccountSharingHomeCustomerApp';
import { DealsScreen } from '@/customer/deals/DealsScreen';
import { EkDevScreen } from '@/customer/developer/EkDevScreen';
import { GamesScreen } from '@/customer/games/GamesScreen';
import { GarageHomeScreenWithNavCustomerApp } from '@/customer/garage/GarageHomeScreenWithNavCustomerApp';
import { GiftCardsNavigator } from '@/customer/gift-cards/GiftCardsNavigator';
import { MigrationNavigator } from '@/customer/legacy-migration/MigrationNavigator';
import { LoyaltyRewardsInitialScreen } from '@/customer/loyalty/LoyaltyRewardsInitialScreen';
import { MessagesScreen } from '@/customer/messages/MessagesScreen';
import { WalletScreen } from '@/customer/money-wallet/WalletScreen';
import { PrepaidPromotionsNavigator } from '@/customer/prepaid-promotions/PrepaidPromotionsNavigator';
import { EkReferralsScreen } from '@/customer/referrals/EkReferralsScreen';
import { RewardsInitialScreen } from '@/customer/rewards-club/RewardsInitialScreen';
import { UserSettingsScreen } from '@/customer/settings/UserSettingsScreen';
import { EkUsageHistoryScreen } from '@/customer/usage-history/EkUsageHistoryScreen';
import { EkAboutZudScreen } from './EkAboutZudScreen';
import { InformationScreen } from './InformationScreen';
import { MenuLocationsScreen } from './MenuLocationsScreen';
import { RemoteActivationScreen } from './RemoteActivationScreen';
import type { MenuActions } from './useMenuActions';
import type { MenuConditions } from './useMenuConditions';

interface MenuEntry {
  /** Where the tenant has chosen none. */
  icon: string;
  /** The entry's own screen in the menu's stack. It is loaded when it is first opened. */
  getComponent?: () => ComponentType;
  getOptions?: (business: TenantInformation | null) => NativeStackNavigationOptions;
  /** What a press does, where it doesn't open the entry's screen. */
  action?: keyof MenuActions;
  /** Whom the menu shows it to, if not to everybody. */
  isFor?: (conditions: MenuConditions) => boolean;
}

/**
 * All that the app knows of the entries that a tenant can put into its menu, by their names. Any other name stands for a
 * web address.
 */
export const MENU_ENTRIES: ReadonlyMap<string, MenuEntry> = new Map(
  Object.entries<MenuEntry>({
    'Rate This App': { icon: 'thumb-up', action: 'openStore' },
    'Log Out': { icon: 'logout-variant', action: 'confirmLogout' },
    AttendantMode: { icon: 'account-tie-outline', action: 'enterAttendantMode', isFor: ({ isStaff }) => isStaff },
    'Prepaid Washes': {
      icon: 'cart-plus',
      getComponent: () => PrepaidPromotionsNavigator,
      isFor: ({ isFleet, siteAllows }) => !isFleet && siteAllows('allow_prepaid_wash_sales'),
    },
    Locations: { icon: 'map-marker', getComponent: () => MenuLocationsScreen },
    UserSettings: { icon: 'account-circle-outline', getComponent: () => UserSettingsScreen },
    'Tell a Friend and Earn $': {
      icon: 'share-variant',
      getComponent: () => EkReferralsScreen,
      isFor: ({ siteAllows }) => siteAllows('allow_refer_a_friend'),
    },
    'My Usage History': { icon: 'chart-areaspline', getComponent: () => EkUsageHistoryScreen },
    About: {
      icon: 'information-outline',
      getComponent: () => EkAboutZudScreen,
      getOptions: business => ({ title: `About ${business?.name || 'ZUD'}` }),
    },
    'Terms & Help': { icon: 'help-circle-outline', getComponent: () => InformationScreen },
    LinkedAccounts: {
      icon: 'account-group',
      getComponent: () => AccountSharingHomeCustomerApp,
      isFor: ({ accountType, isFleetOrFleetPayPerWash }) =>
        !isFleetOrFleetPayPerWash && accountType !== EAccountType.Employee,
    },
    Dev: { icon: 'cogs', getComponent: () => EkDevScreen, isFor: ({ isCsr }) => isCsr },
    'Gift Cards': {
      icon: 'wallet-giftcard',
      getComponent: () => GiftCardsNavigator,
      isFor: ({ isFleetOrFleetPayPerWash, siteAllows }) =>
        !isFleetOrFleetPayPerWash && siteAllows('allow_gift_card_sales'),
    },
    'Remote Activation': { icon: 'access-point', getComponent: () => RemoteActivationScreen },
    Garage: { icon: 'car-multiple', getComponent: () => GarageHomeScreenWithNavCustomerApp },
    KrsRewardsMore: {
      icon: 'star-outline',
      getComponent: () => RewardsInitialScreen,
      isFor: ({ hasRewardsClub }) => hasRewardsClub,
    },
    MigrateExistingPlan: {
      icon: 'sign-direction-plus',
      action: 'startMigration',
      getComponent: () => MigrationNavigator,
      getOptions: () => ({ headerShown: false }),
      isFor: ({ mayMigratePlan }) => mayMigratePlan,
    },
    LoyaltyRewards: { icon: 'trophy-award', getComponent: () => LoyaltyRewardsInitialScreen },
    Wallet: { icon: 'wallet-outline', getComponent: () => WalletScreen },
    MessagesMore: { icon: 'email', getComponent: () => MessagesScreen },
    GamesMore: { icon: 'controller', getComponent: () => GamesScreen },
    DealsMore: { icon: 'currency-usd', getComponent: () => DealsScreen },
  }),
);
