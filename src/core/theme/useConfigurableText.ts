import type { EConfigurableText } from '@/common';
import { useZudThemeContext } from './ZudThemeContext';

/** Gives the reader of the tenant's texts: the text of that name, or the one given for tenants that have none. */
export function useConfigurableText() {
  const { configurableTextsKeyed } = useZudThemeContext();
  return (name: EConfigurableText, fallback = '') => configurableTextsKeyed[name] ?? fallback;
}
