import { useFetchDataDynamic } from '@/ui';

/** How the tenant runs its programme of points. */
export interface LoyaltyConfiguration {
  is_active: boolean;
  points_name_singular?: string | null;
  points_name_plural?: string | null;
  /** Set when points expire. */
  expiration_term?: unknown;
  points_font_color?: string | null;
  auto_capitalize_points_name?: boolean | null;
}

export function useFetchLoyaltyConfig() {
  const { data, loading, isError, retry } = useFetchDataDynamic<LoyaltyConfiguration>(
    'loyaltyConfiguration',
    { condition: { left: { column: 'is_active' }, operator: 'EQ', right: true } },
    { followsAccount: false },
  );
  return {
    loyaltyConfig: data?.[0],
    loadingLoyaltyConfig: loading,
    /** There is none to show, as it couldn't be loaded. */
    isLoyaltyConfigMissing: isError && !data,
    refreshConfiguration: () => retry(),
  };
}
