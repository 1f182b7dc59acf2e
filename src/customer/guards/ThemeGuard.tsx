import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { DEFAULT_THEME_ID, useZudThemeContext } from '@/core';

/** Customers see the look that the tenant's branding names as its default. */
export function ThemeGuard({ children }: PropsWithChildren) {
  const { setThemeId } = useZudThemeContext();

  const chooseDefault = useEffectEvent(() => setThemeId(DEFAULT_THEME_ID));
  useEffect(() => chooseDefault(), []);

  return children;
}
