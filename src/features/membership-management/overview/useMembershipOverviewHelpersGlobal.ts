import {
  EPauseStatus,
  findPresentItem,
  getStripePaymentTermLabel,
  parseStripePriceMetadata,
  toDollars,
} from '@/common';
import type { StripeSubscription } from '@/core';
import { useProductsContext } from '@/features/products/ProductsContext';
import { getPriceInfoForAll, type PriceInfo } from '@/features/products/prices/getPriceInfo';
import { getSimpleLabel } from '@/features/products/prices/intervalLabels';
import { useCalculateSelectedSubscriptionCost } from './useCalculateSelectedSubscriptionCost';

export interface MembershipPrices {
  selectedSubscription: StripeSubscription | null | undefined;
  pauseStatus: EPauseStatus;
  memberPriceId: number | null | undefined;
  /** Another one than `memberPriceId` while a change of plan lies ahead. */
  memberDatabasePriceId: number | null | undefined;
  /** What the member's present price comes to for their vehicle, or for one user. */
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
  const { price, quantity } = findPresentItem(selectedSubscription) ?? selectedSubscription?.items.data[0] ?? {};
  const { interval, interval_count } = price?.recurring ?? {};

  const memberPrice = findPriceById(memberPriceId);
  const isPrepaidCatalogMembership = memberPrice?.prepaid_price_in_cents != null;
  const priceDisplay = getPriceInfoForAll(memberPrice, currentPlanPriceDisplay, quantity);
  // The payment provider doesn't know of either price.
  const isPriceElsewhere = isPrepaidCatalogMembership || memberPriceId !== memberDatabasePriceId;
  const terms = isPriceElsewhere
    ? priceDisplay
    : interval && interval_count
      ? {
          // The provider's price is that of the first vehicle. A further one of the account may cost less.
          text: priceDisplay.text || toDollars(loading ? 0 : calculateCost()),
          label: getSimpleLabel(interval, interval_count),
        }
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
