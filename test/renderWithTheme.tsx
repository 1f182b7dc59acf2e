import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { render } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { PaperProvider } from 'react-native-paper';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { createZudTheme, keyImages, type Theme, type ThemeImages, ZudThemeContextProvider } from '@/core';

type Surroundings = {
  theme?: Theme;
  images?: Partial<ThemeImages>;
  /** The tenant's texts by their server names. */
  texts?: Record<string, string | null>;
  /** The window, in points. */
  window?: { width: number; height: number };
};

export const PHONE = { width: 390, height: 844 };
export const TABLET = { width: 1180, height: 820 };

// Icons are blank until their font is there.
beforeAll(() => MaterialCommunityIcons.loadFont());

/** Renders a piece of the kit in a tenant's theme, on a phone unless told otherwise. */
export function renderWithTheme(element: ReactElement, surroundings: Surroundings = {}) {
  return render(element, {
    wrapper: ({ children }: PropsWithChildren) => <ThemeForTests {...surroundings}>{children}</ThemeForTests>,
  });
}

/** The same surroundings for tests that render by themselves. */
export function ThemeForTests({
  children,
  theme,
  images,
  texts = {},
  window = PHONE,
}: PropsWithChildren<Surroundings>) {
  const zudTheme = createZudTheme({ ...THEME, ...theme });
  return (
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, ...window }, insets: NO_INSETS }}>
      <ZudThemeContextProvider
        value={{
          zudTheme,
          images: { ...keyImages([]), ...images } as ThemeImages,
          configurableTextsKeyed: texts,
          animations: [],
          loading: false,
          setThemeId: () => {},
        }}
      >
        <PaperProvider theme={zudTheme}>{children}</PaperProvider>
      </ZudThemeContextProvider>
    </SafeAreaProvider>
  );
}

const THEME: Theme = { primary_color: '#1c4da1', secondary_color: '#c14445', info_color: '#0283bf' };

const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };
