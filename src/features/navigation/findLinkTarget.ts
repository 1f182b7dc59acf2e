import type { MenuOption } from '@/core';

export interface LinkTarget {
  initialBottomTab?: MenuOption;
  initialMoreOption?: MenuOption;
  queryParams?: LinkParams;
}

export type LinkParams = Record<string, unknown>;

interface MenuOptions {
  bottomTabMenuOptions: MenuOption[];
  moreMenuOptions: MenuOption[];
}

/** What an address names by its `menuOptionId`: a tab, or an entry of the menu. Anything malformed names nothing. */
export function findLinkTarget(
  { address }: { address?: string },
  { bottomTabMenuOptions, moreMenuOptions }: MenuOptions,
): LinkTarget {
  const query = parseQuery(address);
  const isNamed = ({ id }: MenuOption) => String(id) === query.menuOptionId;

  const tab = bottomTabMenuOptions.find(isNamed);
  if (tab) {
    const params = parseJson(query.params);
    const isUsable = params === undefined || isRecord(params);
    return isUsable ? { initialBottomTab: { ...tab }, queryParams: params } : {};
  }

  const entry = moreMenuOptions.find(isNamed);
  if (entry) {
    const menu = bottomTabMenuOptions.find(({ name }) => name === 'Menu');
    return { initialBottomTab: menu && { ...menu }, initialMoreOption: { ...entry }, queryParams: query };
  }
  return {};
}

export function isRecord(value: unknown): value is LinkParams {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Nothing for what is no JSON text. */
export function parseJson(text: unknown): unknown {
  try {
    return typeof text === 'string' ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

function parseQuery(address = ''): Partial<Record<string, string>> {
  try {
    return Object.fromEntries(new URL(address).searchParams);
  } catch {
    return {};
  }
}
