import { useDynamicApi, useFetchDataByKey } from '@/core';

/** A document of the tenant's, such as its privacy statement. */
export interface TermsAndHelpLink {
  name?: string | null;
  icon__c?: string | null;
  ordinal__c?: number | null;
  url__c?: string | null;
}

/** Gives the link of that key, if the tenant has one, and whether it is still being looked for. */
export function useTermsAndHelpLink(key: string) {
  const { dynamic } = useDynamicApi();
  const findLink = async () => {
    const [link] = await dynamic<TermsAndHelpLink>('termsAndHelpLink', {
      condition: { left: { column: 'key' }, operator: 'EQ', right: key },
      columns: ['name', 'icon__c', 'ordinal__c', 'url__c'],
    });
    return link;
  };
  const { data, loading } = useFetchDataByKey(key, findLink, { followsAccount: false });

  return [data ?? undefined, loading] as const;
}
