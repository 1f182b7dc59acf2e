import { isRecord, parseJson } from '@/common';
import type { MenuOption } from '@/core';
import type { WidgetPageConfig } from './WidgetPageConfig';

/** The page of a tab that the tenant has put together itself. Nothing where it isn't one. */
export function parseWidgetPage({ configurablePage }: MenuOption) {
  const page = parseJson(configurablePage?.page_json);
  return isRecord(page) && Array.isArray(page.widgets) ? (page as unknown as WidgetPageConfig) : undefined;
}
