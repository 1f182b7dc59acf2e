import { EEndpointType } from '@/common';
import { useApi, useFetchData } from '@/core';
import type { TermsAndHelpLink } from '@/features/support/useTermsAndHelpLink';

/** All that the tenant has to read, in its own order. */
export function useTermsAndHelpLinks() {
  const { get } = useApi(EEndpointType.User, 'terms-and-help-links');
  const { data, isError, retry } = useFetchData(
    () => get<{ termsAndHelpLinks?: TermsAndHelpLink[] } | undefined>('get-terms-and-help-links'),
    { followsAccount: false },
  );

  const links = data?.termsAndHelpLinks ?? [];
  return {
    links: links.toSorted((one, other) => (one.ordinal__c ?? 0) - (other.ordinal__c ?? 0)),
    loading: data === null,
    isError,
    retry,
  };
}
