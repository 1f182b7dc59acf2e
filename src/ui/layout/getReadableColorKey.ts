import { getReadableTextColor } from '@/common';
import type { ZudColorKey, ZudTheme } from '@/core';

/** The first of these theme colours that reads on white. Tenants choose some of them, and may choose light ones. */
export function getReadableColorKey(colors: ZudTheme['colors'], ...keys: ZudColorKey[]): ZudColorKey {
  // What white reads on, reads on white.
  return keys.find(key => getReadableTextColor(colors[key]) === 'white') ?? 'black';
}
