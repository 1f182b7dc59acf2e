import type { ComponentType } from 'react';
import { HomeScreen } from '@/customer/home/HomeScreen';
import type { MenuConditions } from '@/customer/menu/useMenuConditions';
import { EkCarWashSvg } from '@/features/checkout/items/EkCarWashSvg';
import { MenuNavigator } from './menu/MenuNavigator';
import { screens } from './screens';
import type { TabCounts } from './useBottomTabCounts';

interface TabScreen {
  /** It is loaded when the tab is first opened. */
  getComponent: () => ComponentType;
  /** Where the tenant has chosen none: a name, or a drawing. */
  icon: string | typeof EkCarWashSvg;
  badge?: keyof TabCounts;
  /** Who gets the tab, if not everybody. */
  isFor?: (conditions: MenuConditions) => boolean;
}

/** By the names of the tenant's menu options. */
export const TAB_SCREENS: ReadonlyMap<string, TabScreen> = new Map(
  Object.entries<TabScreen>({
    Home: { icon: 'home', getComponent: () => HomeScreen },
    Deals: { icon: 'currency-usd', getComponent: () => screens.DealsScreen },
    Wash: {
      icon: EkCarWashSvg,
      getComponent: () => screens.WashNavigatorWithVOvevAndLocationGuard,
      badge: 'remoteWashesCount',
    },
    Games: { icon: 'controller', getComponent: () => screens.GamesScreen, badge: 'freeSpinCount' },
    Messages: { icon: 'email', getComponent: () => screens.MessagesScreen, badge: 'unreadCount' },
    Menu: { icon: 'dots-horizontal', getComponent: () => MenuNavigator },
    GarageTab: { icon: 'car-multiple', getComponent: () => screens.GarageHomeScreenWithNavCustomerApp },
    WalletBottom: { icon: 'wallet-outline', getComponent: () => screens.WalletScreen },
    KrsRewardsBottom: {
      icon: 'star-outline',
      getComponent: () => screens.RewardsNavigator,
      isFor: ({ hasRewardsClub }) => hasRewardsClub,
    },
    GiftCardsBottom: {
      icon: 'wallet-giftcard',
      getComponent: () => screens.GiftCardsNavigator,
      isFor: ({ isFleetOrFleetPayPerWash, siteAllows }) =>
        !isFleetOrFleetPayPerWash && siteAllows('allow_gift_card_sales'),
    },
    LoyaltyRewardsBottom: { icon: 'trophy-award', getComponent: () => screens.LoyaltyRewardsNavigator },
    LocationsBottom: { icon: 'map-marker', getComponent: () => screens.MenuLocationsScreen },
    PrepaidWashesBottom: {
      icon: 'cart-plus',
      getComponent: () => screens.PrepaidPromotionsNavigator,
      isFor: ({ siteAllows }) => siteAllows('allow_prepaid_wash_sales'),
    },
    UserSettingsBottom: { icon: 'account-circle-outline', getComponent: () => screens.UserSettingsBottomTabNavigator },
  }),
);

/** A page that the tenant has put together from widgets. */
export const WIDGET_PAGE: TabScreen = { icon: 'view-dashboard', getComponent: () => screens.WidgetPageTab };
