import type { PropsWithChildren } from 'react';
import { EAudience, EEndpointType } from '@/common';
import { useApi, useBrandingContext, useFetchDataByKey } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { useUserContext } from '@/customer/user/UserContext';
import type { Deal } from '@/features/deals/Deal';
import { DealsContextProvider } from './DealsContext';
import { selectDealsOfSite, sortDeals } from './selectDeals';
import { useDealLocation } from './useDealLocation';

export function DealsProvider({ children }: PropsWithChildren) {
  const { data, loading, isError, reload } = useFetchDeals();
  const allDeals = data ?? undefined;

  return (
    <DealsContextProvider
      value={{
        allDeals,
        locationDeals: selectDealsOfSite(allDeals, useDealLocation()?.external_id__c),
        loading,
        areDealsMissing: isError && !data,
        refreshDeals: reload,
      }}
    >
      {children}
    </DealsContextProvider>
  );
}

function useFetchDeals() {
  const { post } = useApi(EEndpointType.User, 'deals');
  const userId = useUserContext().currentMobileUser.external_id__c;
  const { accountHasMembership } = useMemberContext();
  const { isPrimaryAccountHolder, isFleetOrFleetPayPerWash } = useAccountData();

  const whose = {
    audience: accountHasMembership ? EAudience.Members : EAudience.Users,
    // Only who pays for the plan can use them.
    excludeSubscriptionPromotion: !isPrimaryAccountHolder || isFleetOrFleetPayPerWash,
    brandId: useBrandingContext().brand?.id,
  };

  return useFetchDataByKey([userId, ...Object.values(whose)].join(), async () => {
    const now = new Date().toISOString();
    const body = { active: true, effectiveFrom: now, effectiveTo: now, ...whose };
    return sortDeals((await post<Deal[] | undefined>('get-deals-on-user', body)) ?? []);
  });
}
