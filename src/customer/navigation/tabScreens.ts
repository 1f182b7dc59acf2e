import type { ComponentType } from 'react';
import { GarageTab } from '@/customer/garage/GarageTab';
import { MenuLocationsScreen } from '@/customer/menu/MenuLocationsScreen';
import { MenuNavigator } from '@/customer/menu/MenuNavigator';
import { ComingSoonScreen } from '@/features/navigation/ComingSoonScreen';
import type { TabCounts } from './useBottomTabCounts';

interface TabScreen {
  component: ComponentType;
  /** Where the tenant has chosen none. */
  icon: string;
  badge?: keyof TabCounts;
}

/** By the names of the tenant's menu options. A feature puts its screen in the place of `ComingSoonScreen`. */
export const TAB_SCREENS = new Map<string, TabScreen>([
  ['Home', { component: ComingSoonScreen, icon: 'home' }],
  ['Deals', { component: ComingSoonScreen, icon: 'currency-usd' }],
  ['Wash', { component: ComingSoonScreen, icon: 'car-wash', badge: 'remoteWashesCount' }],
  ['Games', { component: ComingSoonScreen, icon: 'controller', badge: 'freeSpinCount' }],
  ['Messages', { component: ComingSoonScreen, icon: 'email', badge: 'unreadCount' }],
  ['Menu', { component: MenuNavigator, icon: 'dots-horizontal' }],
  ['GarageTab', { component: GarageTab, icon: 'car-multiple' }],
  ['WalletBottom', { component: ComingSoonScreen, icon: 'wallet-outline' }],
  ['KrsRewardsBottom', { component: ComingSoonScreen, icon: 'star-outline' }],
  ['GiftCardsBottom', { component: ComingSoonScreen, icon: 'wallet-giftcard' }],
  ['LoyaltyRewardsBottom', { component: ComingSoonScreen, icon: 'trophy-award' }],
  ['LocationsBottom', { component: MenuLocationsScreen, icon: 'map-marker' }],
  ['PrepaidWashesBottom', { component: ComingSoonScreen, icon: 'cart-plus' }],
  ['UserSettingsBottom', { component: ComingSoonScreen, icon: 'account-circle-outline' }],
]);

/** A page that the tenant has put together from widgets. */
export const WIDGET_PAGE: TabScreen = { component: ComingSoonScreen, icon: 'view-dashboard' };
