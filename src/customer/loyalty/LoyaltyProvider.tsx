import type { PropsWithChildren } from 'react';
import { useFetchLoyaltyConfig } from '@/features/loyalty/useFetchLoyaltyConfig';
import { LoyaltyContextProvider } from './LoyaltyContext';
import { useFetchLoyaltyRewardTiers } from './useFetchLoyaltyRewardTiers';
import { useFetchUserLoyalty } from './useFetchUserLoyalty';

export function LoyaltyProvider({ children }: PropsWithChildren) {
  const { loyaltyConfig, refreshConfiguration, ...config } = useFetchLoyaltyConfig();
  const { rewardTiers, refreshRewardTiers, ...tiers } = useFetchLoyaltyRewardTiers();
  const { isLoyaltySummaryMissing, ...user } = useFetchUserLoyalty();
  const loadingLoyaltyConfig = config.loadingLoyaltyConfig || tiers.loadingRewardTiers;

  return (
    <LoyaltyContextProvider
      value={{
        ...user,
        isLoyaltyActive: loyaltyConfig?.is_active === true,
        loyaltyConfig,
        rewardTiers,
        isLoyaltyMissing: config.isLoyaltyConfigMissing || tiers.areRewardTiersMissing || isLoyaltySummaryMissing,
        loadingLoyaltyConfig,
        loadingLoyalty: loadingLoyaltyConfig || user.loadingLoyaltySummary,
        refreshLoyalty: async () => {
          await Promise.all([refreshConfiguration(), refreshRewardTiers(), user.refreshLoyaltySummary()]);
        },
      }}
    >
      {children}
    </LoyaltyContextProvider>
  );
}
