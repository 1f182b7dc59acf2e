import { EConfigurableText } from '@/common';
import { useBrandingContext, useConfigurableText } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';

const { DailyWashLimitDisabled, DailyWashLimitEnabled, MonthlyWashLimitDisabled, MonthlyWashLimitEnabled } =
  EConfigurableText;

/** Whether the customer has a free wash left, and if not, which limit of their plan they have reached. */
export function useWashLimitMessage() {
  const { memberWashStatuses, washData, loading } = useGetWashContext();
  const enablePayPerWashAfterWashLimitReached =
    !!useBrandingContext().info?.enable_pay_per_wash_after_wash_limit_reached;
  const text = useConfigurableText();
  const { hasFreeDaily, hasFreeWash } = memberWashStatuses.freeWashes;

  const [enabledText, disabledText] = hasFreeDaily
    ? [MonthlyWashLimitEnabled, MonthlyWashLimitDisabled]
    : [DailyWashLimitEnabled, DailyWashLimitDisabled];

  return {
    enablePayPerWashAfterWashLimitReached,
    hasFreeWash,
    washLimitReachedMessage: hasFreeWash
      ? undefined
      : text(enablePayPerWashAfterWashLimitReached ? enabledText : disabledText) || undefined,
    loading,
    /** The member's washes couldn't be counted, so nothing can be said of a limit. */
    isUnknown: !washData && !loading,
  };
}
