import { getSpacing } from './getSpacing';

export type BorderRadiusName = keyof typeof RADIUS_UNITS;

/** The radius in points of a named corner. */
export function getBorderRadius(name?: BorderRadiusName | '') {
  if (!name) {
    return undefined;
  }
  if (!(name in RADIUS_UNITS)) {
    throw new Error(`Invalid border radius: ${name}`);
  }
  return getSpacing(RADIUS_UNITS[name]);
}

const RADIUS_UNITS = { none: 0, sm: 1, md: 2, lg: 4, xl: 6, xxl: 8 };
