import type { ZudColorKey, ZudTheme } from '@/core';

/** The theme's colour under a key; none without a key, or when the theme lacks it. */
export function getColor(colors: ZudTheme['colors'], key?: ZudColorKey) {
  return key && colors[key];
}
