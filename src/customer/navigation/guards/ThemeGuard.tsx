import type { PropsWithChildren } from 'react';
import { DEFAULT_THEME_ID, useOnChange, useZudThemeContext } from '@/core';

/** Customers see the look that the tenant's branding names as its default. */
export function ThemeGuard({ children }: PropsWithChildren) {
  const { setThemeId } = useZudThemeContext();

  useOnChange(() => setThemeId(DEFAULT_THEME_ID), []);

  return children;
}
