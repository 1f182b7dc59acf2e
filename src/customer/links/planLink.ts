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
  /** Opens in the system's browser, which shows whose it is: anybody can write a link to a page that asks for cards. */
  page?: string;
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
  const over = vehicle || !queryParams?.screen ? undefined : parseJson(queryParams.params);
  if (over !== undefined && !isDestination(over)) return;
  const page = over && findPage(over);
  if (over && !page && !(rootRouteNames.includes(over.screen) && isAllowed(over, isListed))) return;

  // What names a place over the tabs says nothing to the tab itself.
  const params = vehicle || over ? undefined : queryParams;
  const tab = initialBottomTab && {
    screen: getTabRouteName(initialBottomTab.name),
    // With an entry of the menu they are the whole query, where this is mere text.
    params: initialMoreOption && params ? { ...params, params: undefined } : params,
  };
  if (tab && !isAllowed(tab, isListed)) return;

  return {
    tab: tab && toSafe(tab),
    menuOption: initialMoreOption,
    vehicle,
    route: over && !page ? toSafe(over) : undefined,
    page,
  };
}

/** Whether a link leads to the deals, or brings the code of one. */
export const isForDeal = ({ tab, route }: LinkPlan) => [tab, route].some(place => place && namesDeal(place));

const namesDeal = ({ screen, params }: Destination): boolean =>
  DEAL_SCREENS.has(screen) ||
  (isRecord(params) && ('dealCode' in params || 'promoCode' in params || (isDestination(params) && namesDeal(params))));

const DEAL_SCREENS = new Set<string>(['Deals', ERootScreens.DealsRoot]);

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

/** These screens go on with what was begun in the app, and lead nowhere without it. */
const LATER_STEPS = new Set<string>([
  ERootScreens.WashWizard,
  ERootScreens.VehicleForm,
  ERootScreens.MigrationLicensePlateFound,
  EPlanStackScreen.RetentionOffer,
  EMigrationScreens.MigrationComplete,
  EGiftCardsScreens.ReviewPayment,
  'RedeemSuccess' satisfies keyof LoyaltyRewardsParamList,
]);

/** These screens show any address that they are given, without telling whose it is. */
const SCREENS_WITH_ADDRESS = new Set<string>([ERootScreens.WebPage, ERootScreens.Game, ERootScreens.SpinnerGame]);

/** Looks at the screen, at the one that is to open in it, and so on inwards. */
function isAllowed(
  { screen, params }: Destination,
  isListed: (name: string) => boolean,
  place: string = ERootScreens.Root,
): boolean {
  const menuEntry = STAFF_SCREENS.get(screen);
  if (menuEntry && !isListed(menuEntry)) return false;
  if (LATER_STEPS.has(screen) || SCREENS_WITH_ADDRESS.has(screen)) return false;

  const { params: inner, ...given } = isRecord(params) ? params : {};
  if (!hasNeededParameters(place, screen, given)) return false;
  // A navigator's whole state could name any screen.
  if ('state' in given) return false;
  if (!Object.entries(given).every(([name, value]) => isLinkParameter(name, value))) return false;
  if (given.screen === undefined) return inner == null;
  const next = { screen: given.screen, params: inner };
  return isDestination(next) && isAllowed(next, isListed, screen);
}

const MENUS = new Set<string>(['Menu', ERootScreens.MenuRoot]);

/** Without what needs a press, and with the menu below its screens: one that stands there alone takes its place. */
function toSafe({ screen, params }: Destination): Destination {
  if (!isRecord(params)) return { screen, params };
  const { washTypeId, autoSelectWashService, ...given } = params;
  if (!isDestination(given)) return { screen, params: given };
  return { screen, params: { ...given, ...toSafe(given), ...(MENUS.has(screen) && { initial: false }) } };
}

function findPage({ screen, params }: Destination) {
  const { url } = isRecord(params) ? params : {};
  if (screen !== ERootScreens.WebPage) return undefined;
  try {
    return typeof url === 'string' && new URL(url).protocol === 'https:' ? url : undefined;
  } catch {
    return undefined;
  }
}
