import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';

/** The tenant's word for an account. */
export function useAccountNameReplacement() {
  const text = useConfigurableText();
  const accountReplacementSingular = text(EConfigurableText.AccountTextReplacementSingular, 'Garage');
  const accountReplacementPlural = text(EConfigurableText.AccountTextReplacementPlural, 'Garages');

  return {
    accountReplacementSingular,
    accountReplacementPlural,
    lowerCaseSingular: accountReplacementSingular.toLowerCase(),
    lowerCasePlural: accountReplacementPlural.toLowerCase(),
  };
}
