/** What the app knows of the entries that a tenant can put into its menu. Any other name stands for a web address. */
export const MenuHelper = {
  getDefaultIcon: (name: string) => NAVIGATION_ICONS.get(name) ?? SPECIAL_ICONS.get(name) ?? 'help',
  /** Has a screen of its own in the menu's stack. */
  isNavigationMenuKey: (name: string) => NAVIGATION_ICONS.has(name),
  /** Acts without a screen. */
  isSpecialMenuKey: (name: string) => SPECIAL_ICONS.has(name),
  isUrlMenuKey: (name: string) => !NAVIGATION_ICONS.has(name) && !SPECIAL_ICONS.has(name),
};

const SPECIAL_ICONS = new Map([
  ['Rate This App', 'thumb-up'],
  ['Log Out', 'logout-variant'],
  ['AttendantMode', 'account-tie-outline'],
]);

const NAVIGATION_ICONS = new Map([
  ['Prepaid Washes', 'cart-plus'],
  ['Locations', 'map-marker'],
  ['UserSettings', 'account-circle-outline'],
  ['Tell a Friend and Earn $', 'share-variant'],
  ['My Usage History', 'chart-areaspline'],
  ['About', 'information-outline'],
  ['Terms & Help', 'help-circle-outline'],
  ['LinkedAccounts', 'account-group'],
  ['Dev', 'cogs'],
  ['Gift Cards', 'wallet-giftcard'],
  ['Remote Activation', 'access-point'],
  ['Garage', 'car-multiple'],
  ['KrsRewardsMore', 'star-outline'],
  ['MigrateExistingPlan', 'sign-direction-plus'],
  ['Wallet', 'wallet-outline'],
  ['LoyaltyRewards', 'trophy-award'],
  ['MessagesMore', 'email'],
  ['GamesMore', 'controller'],
  ['DealsMore', 'currency-usd'],
]);
