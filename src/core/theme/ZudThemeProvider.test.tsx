import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { errorReports } from '@/sdk/error-reports';
import { BrandingContextProvider } from './BrandingContext';
import { selectBranding } from './selectBranding';
import type { Theme } from './Theme';
import { DEFAULT_THEME_ID, useZudThemeContext } from './ZudThemeContext';
import { ZudThemeProvider } from './ZudThemeProvider';

const PATH = 'anonymous/branding/get-theme-by-id';
const [WATER, FOREST] = ['#0a6e9e', '#2f6b4f'];

function openApp(defaultTheme: Theme = sandbox.data.branding.defaultTheme ?? {}) {
  const branding = selectBranding({ branding: { ...sandbox.data.branding, defaultTheme } }, [], 'dunbrisk');
  const wrapper = ({ children }: PropsWithChildren) => (
    <BrandingContextProvider value={branding}>
      <ZudThemeProvider>{children}</ZudThemeProvider>
    </BrandingContextProvider>
  );
  const { result } = renderHook(useZudThemeContext, { wrapper });
  const choose = (id: Parameters<typeof result.current.setThemeId>[0]) =>
    act(async () => result.current.setThemeId(id));
  return { choose, getTheme: () => result.current, getPrimary: () => result.current.zudTheme.colors.primary };
}

test("the tenant's own theme needs no request", async () => {
  const { choose, getTheme, getPrimary } = openApp();
  expect(getTheme().loading).toBe(true);
  await choose(DEFAULT_THEME_ID);
  await waitFor(() => expect(getTheme().loading).toBe(false));
  expect(getPrimary()).toBe(WATER);
  expect(sandbox.requests).toEqual([]);
});

test('a theme asked for earlier does not replace the one chosen last', async () => {
  const { choose, getPrimary } = openApp();
  const release = sandbox.holdNext(PATH);
  await choose(1);
  await choose(2);
  await waitFor(() => expect(getPrimary()).toBe(FOREST));
  await act(async () => release());
  expect(getPrimary()).toBe(FOREST);
});

test('when a theme cannot be had, the one in force stays', async () => {
  const { choose, getTheme, getPrimary } = openApp();
  await choose(2);
  await waitFor(() => expect(getPrimary()).toBe(FOREST));
  sandbox.failNext(PATH, 500);
  await choose(1);
  await waitFor(() => expect(getTheme().loading).toBe(false));
  expect(getPrimary()).toBe(FOREST);
});

test('unusable colours are reported and do not stop the app', () => {
  expect(openApp({ primary_color: 'blue', secondary_color: '#000', info_color: '#0283bf' }).getPrimary()).toMatch(/^#/);
  expect(errorReports.capture).toHaveBeenCalledWith(
    expect.objectContaining({ error: new Error('The theme has unusable colors (primary_color: blue).') }),
  );
});
