import { AutoCancelMetadata, PauseMetadata } from '@/common';
import type { AccountContextRecord, StripeSubscription } from '@/core';
import type { AccountOverview, OverviewSubscription } from '@/features/accounts/AccountOverview';
import { useProductsContext } from '@/features/products/ProductsContext';

/** What an account's entry in the list tells of its plan. */
export type PlanOverview = Pick<
  AccountOverview,
  'external_id__c' | 'accountApproach' | 'priceId' | 'tempStripePriceId' | 'cancelDate' | 'subscription'
>;

/**
 * The list of accounts with the one that is shown as it is now: the list itself is loaded less often. Until it's there,
 * that one is known without it, and nobody takes a member for a stranger.
 */
export function useMergeAccountContextWithOverviews(
  accounts: AccountOverview[] | undefined,
  accountContext: AccountContextRecord | undefined,
): PlanOverview[] {
  const { findPriceById } = useProductsContext();
  const overviews: PlanOverview[] = accounts ?? listShown(accountContext);
  return overviews.map(overview => {
    if (!accountContext || overview.external_id__c !== accountContext.account.external_id__c) return overview;
    const { userPrimary, subscription } = accountContext;
    // A change that is still to come leaves the present plan its name.
    const priceId = userPrimary?.tempPriceId ?? userPrimary?.mobileUserAccount?.price_id;
    return {
      ...overview,
      priceId,
      tempStripePriceId: userPrimary?.tempPriceId == null ? null : findPriceById(priceId)?.stripe_price_id,
      subscription: subscription ? toOverviewSubscription(subscription) : overview.subscription,
    };
  });
}

function listShown(accountContext: AccountContextRecord | undefined) {
  const { external_id__c, account_approach__c: accountApproach } = accountContext?.account ?? {};
  return external_id__c && accountApproach ? [{ external_id__c, accountApproach }] : [];
}

function toOverviewSubscription(subscription: StripeSubscription): OverviewSubscription {
  const { id, status, metadata, pause_collection } = subscription;
  return {
    subscription_id: id,
    status,
    cancel_at: toDateText(subscription.cancel_at),
    canceled_at: toDateText(subscription.canceled_at),
    current_period_end: toDateText(subscription.current_period_end),
    pause_effective_date: PauseMetadata.parse(metadata).effectiveDate?.toISOString() ?? null,
    pause_end_date: toDateText(pause_collection?.resumes_at),
    auto_cancel_date: AutoCancelMetadata.parse(metadata).cancelDate?.toISOString() ?? null,
  };
}

function toDateText(seconds: number | null | undefined) {
  return seconds ? new Date(seconds * 1000).toISOString() : null;
}
