import type { LottieAnimation } from '@/common';
import { initializeContext } from '@/core/state/initializeContext';
import type { ThemeImages } from './applyOverrides';
import type { ZudTheme } from './createZudTheme';

/** Chooses the look that the tenant's branding names as its default. */
export const DEFAULT_THEME_ID = 'USE_DEFAULT';

export type ThemeId = number | typeof DEFAULT_THEME_ID;

interface ZudThemeContextValue {
  zudTheme: ZudTheme;
  images: ThemeImages;
  /** The tenant's texts by their server names (`EConfigurableText`). */
  configurableTextsKeyed: Partial<Record<string, string | null>>;
  /** Missing while the list is on its way. */
  animations?: LottieAnimation[];
  loading: boolean;
  setThemeId: (id: ThemeId) => void;
}

export const [ZudThemeContext, useZudThemeContext, ZudThemeContextProvider] =
  initializeContext<ZudThemeContextValue>('Theme context');
