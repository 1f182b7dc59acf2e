import { EIntegrationKeys } from '@/common';
import { useFetchData, useIntegrationContext } from '@/core';
import { useAaaApi } from './useAaaApi';

/**
 * Whether a motor club member may claim the discount: for a wash each time, for a membership only while no plan of
 * theirs has it.
 */
export function useAaaAllowDiscount({ isWash }: { isWash: boolean }) {
  const { integration, loading } = useAaaIntegration();
  const { aaaMemberships, aaaMembershipsLoading } = useAaaFetchMemberships({ handleInitialDataLoad: !isWash });

  const isUnused = !!aaaMemberships && !aaaMemberships.some(({ stripe_subscription_id }) => stripe_subscription_id);
  const allowAaaDiscountLoading = loading || aaaMembershipsLoading;
  return {
    allowAaaDiscount: !allowAaaDiscountLoading && !!integration && (isWash || isUnused),
    allowAaaDiscountLoading,
  };
}

export function useAaaIntegration() {
  const { activeIntegrationsByKey, loadingActiveIntegrations } = useIntegrationContext();
  return { integration: activeIntegrationsByKey[EIntegrationKeys.AAA]?.[0], loading: loadingActiveIntegrations };
}

export function useAaaFetchMemberships({ handleInitialDataLoad = false } = {}) {
  const { data, loading, retry } = useFetchData(useAaaApi().getMemberships, { handleInitialDataLoad });
  return { aaaMemberships: data, aaaMembershipsLoading: loading, fetchAaaMemberships: retry };
}
