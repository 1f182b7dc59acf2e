import { useZudThemeContext } from './ZudThemeContext';

export function useZudTheme() {
  return useZudThemeContext().zudTheme;
}
