import { isRecord, parseJson } from '@/common';
import type { MenuOption } from '@/core';
import type { LinkTarget } from '@/customer/links/findLinkTarget';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { EGiftCardsScreens } from '@/customer/routes/GiftCardsParamList';
import { getTabRouteName } from '@/customer/routes/getTabRouteName';
import type { LoyaltyRewardsParamList } from '@/customer/routes/LoyaltyRewardsParamList';
import { EPlanStackScreen } from '@/customer/routes/PlanStackParamList';
import { hasNeededParameters } from './hasNeededParameters';
import { isLinkParameter } from './isLinkParameter';

export interface LinkPlan {
  tab?: Destination;
  /** To be pressed, as in the menu. */
  menuOption?: MenuOption;
  vehicle?: VehicleOfAccount;
  /** Opens over the tabs. */
  route?: Destination;
}

interface Destination {
  screen: string;
  params?: object;
}

export interface VehicleOfAccount {
  accountId: string;
  vehicleId: number;
}

interface Reach {
  /** The entries that the menu shows to this user. */
  listedOptions: MenuOption[];
  rootRouteNames: string[];
}

/**
 * What following a link takes. Links come from anywhere, so they lead only where the user could go by hand: one with any
 * step beyond that has no plan at all.
 */
export function planLink(
  { initialBottomTab, initialMoreOption, queryParams }: LinkTarget,
  { listedOptions, rootRouteNames }: Reach,
): LinkPlan | undefined {
  const isListed = (name: string) => listedOptions.some(option => option.name === name);
  if (initialMoreOption && !isListed(initialMoreOption.name)) return;

  const vehicle = queryParams?.screen === 'EditVehicle' ? toVehicle(queryParams) : undefined;
  const route = vehicle || !queryParams?.screen ? undefined : parseJson(queryParams.params);
  if (route !== undefined) {
    if (!isDestination(route) || !rootRouteNames.includes(route.screen) || !isAllowed(route, isListed)) return;
  }

  // What names a place over the tabs says nothing to the tab itself.
  const params = vehicle || route ? undefined : queryParams;
  const tab = initialBottomTab && { screen: getTabRouteName(initialBottomTab.name), params };
  if (tab && !isAllowed(tab, isListed)) return;

  return {
    tab: tab && keepMenuBelow(tab),
    menuOption: initialMoreOption,
    vehicle,
    route: route && keepMenuBelow(route),
  };
}

function toVehicle({ accountId, vehicleId }: Record<string, unknown>) {
  return { accountId: String(accountId), vehicleId: Number(vehicleId) };
}

function isDestination(value: unknown): value is Destination {
  return isRecord(value) && typeof value.screen === 'string' && (value.params == null || isRecord(value.params));
}

/** Screens for staff, by the entry of the menu that leads to them. */
const STAFF_SCREENS = new Map<string, string>([
  ['AttendantMode', 'AttendantMode'],
  ['Dev', 'Dev'],
  [ERootScreens.PlaygroundRoot, 'Dev'],
]);

/** They go on with what was begun in the app, and without it lead nowhere. */
const LATER_STEPS = new Set<string>([
  ERootScreens.WashWizard,
  ERootScreens.VehicleForm,
  ERootScreens.MigrationLicensePlateFound,
  EPlanStackScreen.RetentionOffer,
  EMigrationScreens.MigrationComplete,
  EGiftCardsScreens.ReviewPayment,
  'RedeemSuccess' satisfies keyof LoyaltyRewardsParamList,
]);

const SCREENS_WITH_ADDRESS = new Set<string>([ERootScreens.WebPage, ERootScreens.Game, ERootScreens.SpinnerGame]);

/** Looks at the screen, at the one that is to open in it, and so on inwards. */
function isAllowed(
  { screen, params }: Destination,
  isListed: (name: string) => boolean,
  place: string = ERootScreens.Root,
): boolean {
  const menuEntry = STAFF_SCREENS.get(screen);
  if (menuEntry && !isListed(menuEntry)) return false;
  if (LATER_STEPS.has(screen)) return false;

  const { params: inner, ...given } = isRecord(params) ? params : {};
  if (!hasNeededParameters(place, screen, given)) return false;
  if (SCREENS_WITH_ADDRESS.has(screen) && !isHttps(given.url)) return false;
  // A navigator's whole state could name any screen.
  if ('state' in given) return false;
  if (!Object.entries(given).every(([name, value]) => isLinkParameter(name, value))) return false;
  if (given.screen === undefined) return inner == null;
  const next = { screen: given.screen, params: inner };
  return isDestination(next) && isAllowed(next, isListed, screen);
}

const MENUS = new Set<string>(['Menu', ERootScreens.MenuRoot]);

/** A screen of the menu that stands there alone would take the menu's place. */
function keepMenuBelow({ screen, params }: Destination): Destination {
  if (!isDestination(params)) return { screen, params };
  return { screen, params: { ...params, ...keepMenuBelow(params), ...(MENUS.has(screen) && { initial: false }) } };
}

function isHttps(address: unknown) {
  try {
    return typeof address === 'string' && new URL(address).protocol === 'https:';
  } catch {
    return false;
  }
}
