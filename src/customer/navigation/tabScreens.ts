import type { ComponentType } from 'react';
import { DealsScreen } from '@/customer/deals/DealsScreen';
import { GamesScreen } from '@/customer/games/GamesScreen';
import { GarageHomeScreenWithNavCustomerApp } from '@/customer/garage/GarageHomeScreenWithNavCustomerApp';
import { GiftCardsNavigator } from '@/customer/gift-cards/GiftCardsNavigator';
import { HomeScreen } from '@/customer/home/HomeScreen';
import { LoyaltyRewardsNavigator } from '@/customer/loyalty/LoyaltyRewardsNavigator';
import { MenuLocationsScreen } from '@/customer/menu/MenuLocationsScreen';
import { MenuNavigator } from '@/customer/menu/MenuNavigator';
import type { MenuConditions } from '@/customer/menu/useMenuConditions';
import { MessagesScreen } from '@/customer/messages/MessagesScreen';
import { WalletScreen } from '@/customer/money-wallet/WalletScreen';
import { PrepaidPromotionsNavigator } from '@/customer/prepaid-promotions/PrepaidPromotionsNavigator';
import { RewardsNavigator } from '@/customer/rewards-club/RewardsNavigator';
import { UserSettingsBottomTabNavigator } from '@/customer/settings/UserSettingsNavigator';
import { WashNavigatorWithVOvevAndLocationGuard } from '@/customer/wash-tab/WashNavigatorWithVOvevAndLocationGuard';
import { WidgetPageTab } from '@/customer/widget-pages/WidgetPageTab';
import type { TabCounts } from './useBottomTabCounts';

interface TabScreen {
  /** It is loaded when the tab is first opened. */
  getComponent: () => ComponentType;
  /** Where the tenant has chosen none. */
  icon: string;
  badge?: keyof TabCounts;
  /** Who gets the tab, if not everybody. */
  isFor?: (conditions: MenuConditions) => boolean;
}

/** By the names of the tenant's menu options. */
export const TAB_SCREENS: ReadonlyMap<string, TabScreen> = new Map(
  Object.entries<TabScreen>({
    Home: { icon: 'home', getComponent: () => HomeScreen },
    Deals: { icon: 'currency-usd', getComponent: () => DealsScreen },
    Wash: { icon: 'car-wash', getComponent: () => WashNavigatorWithVOvevAndLocationGuard, badge: 'remoteWashesCount' },
    Games: { icon: 'controller', getComponent: () => GamesScreen, badge: 'freeSpinCount' },
    Messages: { icon: 'email', getComponent: () => MessagesScreen, badge: 'unreadCount' },
    Menu: { icon: 'dots-horizontal', getComponent: () => MenuNavigator },
    GarageTab: { icon: 'car-multiple', getComponent: () => GarageHomeScreenWithNavCustomerApp },
    WalletBottom: { icon: 'wallet-outline', getComponent: () => WalletScreen },
    KrsRewardsBottom: {
      icon: 'star-outline',
      getComponent: () => RewardsNavigator,
      isFor: ({ hasRewardsClub }) => hasRewardsClub,
    },
    GiftCardsBottom: {
      icon: 'wallet-giftcard',
      getComponent: () => GiftCardsNavigator,
      isFor: ({ isFleetOrFleetPayPerWash, siteAllows }) =>
        !isFleetOrFleetPayPerWash && siteAllows('allow_gift_card_sales'),
    },
    LoyaltyRewardsBottom: { icon: 'trophy-award', getComponent: () => LoyaltyRewardsNavigator },
    LocationsBottom: { icon: 'map-marker', getComponent: () => MenuLocationsScreen },
    PrepaidWashesBottom: {
      icon: 'cart-plus',
      getComponent: () => PrepaidPromotionsNavigator,
      isFor: ({ siteAllows }) => siteAllows('allow_prepaid_wash_sales'),
    },
    UserSettingsBottom: { icon: 'account-circle-outline', getComponent: () => UserSettingsBottomTabNavigator },
  }),
);

/** A page that the tenant has put together from widgets. */
export const WIDGET_PAGE: TabScreen = { icon: 'view-dashboard', getComponent: () => WidgetPageTab };
