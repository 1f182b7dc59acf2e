import { isRecord, parseJson } from '@/common';
import type { MenuOption } from '@/core';
import { ERootScreens } from '@/features/navigation/ERootScreens';
import type { LinkTarget } from '@/features/navigation/findLinkTarget';
import { getTabRouteName } from '@/features/navigation/getTabRouteName';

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

  return { tab, menuOption: initialMoreOption, vehicle, route };
}

function toVehicle({ accountId, vehicleId }: Record<string, unknown>) {
  return { accountId: String(accountId), vehicleId: Number(vehicleId) };
}

function isDestination(value: unknown): value is Destination {
  return isRecord(value) && typeof value.screen === 'string' && (value.params == null || isRecord(value.params));
}

/** Screens for staff, by the entry of the menu that leads to them. */
const MENU_ENTRIES = new Map<string, string>([
  ['AttendantMode', 'AttendantMode'],
  ['Dev', 'Dev'],
  [ERootScreens.PlaygroundRoot, 'Dev'],
]);

const SCREENS_WITH_ADDRESS = new Set<string>([ERootScreens.WebPage, ERootScreens.Game, ERootScreens.SpinnerGame]);

/** Looks at the screen, at the one that is to open in it, and so on inwards. */
function isAllowed({ screen, params }: Destination, isListed: (name: string) => boolean): boolean {
  const menuEntry = MENU_ENTRIES.get(screen);
  if (menuEntry && !isListed(menuEntry)) return false;

  const given = isRecord(params) ? params : {};
  if (SCREENS_WITH_ADDRESS.has(screen) && !isHttps(given.url)) return false;
  // A navigator's whole state could name any screen.
  if ('state' in given) return false;
  if (given.screen === undefined) return true;
  return isDestination(given) && isAllowed(given, isListed);
}

function isHttps(address: unknown) {
  try {
    return typeof address === 'string' && new URL(address).protocol === 'https:';
  } catch {
    return false;
  }
}
