import { isRecord, parseJson } from '@/common';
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
  const { query } = parseLink(address);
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

/** The parts of an address; empty ones where it is none. */
export function parseLink(address = ''): { path: string; query: Partial<Record<string, string>> } {
  try {
    const { host, pathname, searchParams } = new URL(address);
    return { path: host + pathname, query: Object.fromEntries(searchParams) };
  } catch {
    return { path: '', query: {} };
  }
}
