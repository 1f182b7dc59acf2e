import { EPauseStatus, getStripePaymentTermLabel, parseStripePriceMetadata, toDollars } from '@/common';
import type { StripeSubscription } from '@/core';
import { useProductsContext } from '@/features/products/ProductsContext';
import type { PriceInfo } from '@/features/products/prices/getPriceInfo';
import { getSimpleLabel } from '@/features/products/prices/intervalLabels';
import { useCalculateSelectedSubscriptionCost } from './useCalculateSelectedSubscriptionCost';

export interface MembershipPrices {
  selectedSubscription: StripeSubscription | null | undefined;
  pauseStatus: EPauseStatus;
  memberPriceId: number | null | undefined;
  /** Another one than `memberPriceId` while a change of plan lies ahead. */
  memberDatabasePriceId: number | null | undefined;
  /** What the member's present price comes to for them. */
  currentPlanPriceDisplay: PriceInfo;
}

/** What the screens about a membership say of it. */
export function useMembershipOverviewHelpersGlobal({
  selectedSubscription,
  pauseStatus,
  memberPriceId,
  memberDatabasePriceId,
  currentPlanPriceDisplay,
}: MembershipPrices) {
  const { findPriceById, getPlanNameByPriceId, loading } = useProductsContext();
  const calculateCost = useCalculateSelectedSubscriptionCost({ selectedSubscription });
  const price = selectedSubscription?.items.data[0]?.price;
  const { interval, interval_count } = price?.recurring ?? {};

  const isPrepaidCatalogMembership = findPriceById(memberPriceId)?.prepaid_price_in_cents != null;
  // The payment provider doesn't know of either price.
  const isPriceElsewhere = isPrepaidCatalogMembership || memberPriceId !== memberDatabasePriceId;
  const terms = isPriceElsewhere
    ? currentPlanPriceDisplay
    : interval && interval_count
      ? { text: toDollars(loading ? 0 : calculateCost()), label: getSimpleLabel(interval, interval_count) }
      : { text: '', label: 'Unknown' };

  return {
    planName: memberPriceId ? getPlanNameByPriceId(memberPriceId) : undefined,
    /** In seconds since the epoch. */
    nextInvoiceDate:
      pauseStatus === EPauseStatus.Paused
        ? selectedSubscription?.pause_collection?.resumes_at
        : selectedSubscription?.current_period_end,
    currentTermsPrice: terms.text,
    currentTermsText: getStripePaymentTermLabel(
      parseStripePriceMetadata(price?.metadata),
      `${terms.text} / ${terms.label}`,
    ),
    planInterval: interval,
    planIntervalCount: interval_count,
    loadingProducts: loading,
    isPrepaidCatalogMembership,
  };
}
