import type { EConfigurableText } from '@/common';
import { useZudThemeContext } from './ZudThemeContext';

/**
 * Gives the reader of the tenant's texts: the text of that name, or the one given for tenants that have none. A label or
 * a page's only words are never empty. A heading or a paragraph beside others may be: tenants leave it out by saving
 * nothing.
 */
export function useConfigurableText() {
  const { configurableTextsKeyed } = useZudThemeContext();
  return (name: EConfigurableText, fallback = '', emptiness?: 'mayBeEmpty' | '') => {
    const saved = configurableTextsKeyed[name];
    const text = saved === EMPTIED_RICH_TEXT ? '' : saved;
    return (emptiness ? text : text || undefined) ?? fallback;
  };
}

/** What the back office's editor leaves of a text that was deleted. */
const EMPTIED_RICH_TEXT = '<p><br></p>';
