import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { EAccountType } from '@/common';
import type { TenantInformation } from '@/core';
import type { MenuActions } from '@/customer/menu/useMenuActions';
import type { MenuConditions } from '@/customer/menu/useMenuConditions';
import { screens } from '@/customer/navigation/screens';

interface MenuEntry {
  /** Where the tenant has chosen none. */
  icon: string;
  /** The entry's own screen in the menu's stack. It is loaded when it is first opened. */
  getComponent?: () => ComponentType;
  getOptions?: (business: TenantInformation | null) => NativeStackNavigationOptions;
  /** What a press does, where it doesn't open the entry's screen. */
  action?: keyof MenuActions;
  /** Whom the menu shows the entry to, if not to everybody. */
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
      getComponent: () => screens.PrepaidPromotionsNavigator,
      isFor: ({ isFleet, siteAllows }) => !isFleet && siteAllows('allow_prepaid_wash_sales'),
    },
    Locations: { icon: 'map-marker', getComponent: () => screens.MenuLocationsScreen },
    UserSettings: { icon: 'account-circle-outline', getComponent: () => screens.UserSettingsScreen },
    'Tell a Friend and Earn $': {
      icon: 'share-variant',
      getComponent: () => screens.EkReferralsScreen,
      isFor: ({ siteAllows }) => siteAllows('allow_refer_a_friend'),
    },
    'My Usage History': { icon: 'chart-areaspline', getComponent: () => screens.EkUsageHistoryScreen },
    About: {
      icon: 'information-outline',
      getComponent: () => screens.EkAboutZudScreen,
      getOptions: business => ({ title: `About ${business?.name || 'ZUD'}` }),
    },
    'Terms & Help': { icon: 'help-circle-outline', getComponent: () => screens.InformationScreen },
    LinkedAccounts: {
      icon: 'account-group',
      getComponent: () => screens.AccountSharingHomeCustomerApp,
      isFor: ({ accountType, isFleetOrFleetPayPerWash }) =>
        !isFleetOrFleetPayPerWash && accountType !== EAccountType.Employee,
    },
    Dev: { icon: 'cogs', getComponent: () => screens.EkDevScreen, isFor: ({ isCsr }) => isCsr },
    'Gift Cards': {
      icon: 'wallet-giftcard',
      getComponent: () => screens.GiftCardsNavigator,
      isFor: ({ isFleetOrFleetPayPerWash, siteAllows }) =>
        !isFleetOrFleetPayPerWash && siteAllows('allow_gift_card_sales'),
    },
    'Remote Activation': { icon: 'access-point', getComponent: () => screens.RemoteActivationScreen },
    Garage: { icon: 'car-multiple', getComponent: () => screens.GarageHomeScreenWithNavCustomerApp },
    KrsRewardsMore: {
      icon: 'star-outline',
      getComponent: () => screens.RewardsInitialScreen,
      isFor: ({ hasRewardsClub }) => hasRewardsClub,
    },
    MigrateExistingPlan: {
      icon: 'sign-direction-plus',
      action: 'startMigration',
      getComponent: () => screens.MigrationNavigator,
      getOptions: () => ({ headerShown: false }),
      isFor: ({ mayMigratePlan }) => mayMigratePlan,
    },
    LoyaltyRewards: { icon: 'trophy-award', getComponent: () => screens.LoyaltyRewardsInitialScreen },
    Wallet: { icon: 'wallet-outline', getComponent: () => screens.WalletScreen },
    MessagesMore: { icon: 'email', getComponent: () => screens.MessagesScreen },
    GamesMore: { icon: 'controller', getComponent: () => screens.GamesScreen },
    DealsMore: { icon: 'currency-usd', getComponent: () => screens.DealsScreen },
  }),
);
