import { serverNow } from '@/common';
import type { StripeSubscription } from '@/core';

interface PullCircumstances {
  /** Whether the one who is served has one. */
  hasAccount: boolean;
  /** Missing while the customer has a free wash. */
  nextWashAvailable?: Date | null;
  /** How long after a change of the membership its wash may be pulled. Without a limit it always may. */
  minutesAllowed?: number | null;
  /** The site's earlier system doesn't know the customer's plan as it is. */
  hasIntegrationError: boolean;
  paymentMethodUpdatedAt?: Date | null;
  rfidModifiedAt?: string | null;
  subscription?: Pick<StripeSubscription, 'items'> | null;
}

/**
 * Whether staff may pull a member's wash. Members are let in by their tag or in their own app: only where that can't work
 * yet, since something about them has just changed, staff do it.
 */
export function canMemberWashBePulled(circumstances: PullCircumstances, now = new Date(serverNow())) {
  const { hasIntegrationError, paymentMethodUpdatedAt, rfidModifiedAt, subscription } = circumstances;
  if (!isPullRestricted(circumstances) || hasIntegrationError) return true;

  const since = now.getTime() - (circumstances.minutesAllowed ?? 0) * 60_000;
  const changes = [
    paymentMethodUpdatedAt?.getTime(),
    rfidModifiedAt && new Date(rfidModifiedAt).getTime(),
    ...(subscription?.items?.data ?? []).map(({ created }) => created && created * 1000),
  ];
  return changes.some(changedAt => !!changedAt && changedAt > since);
}

export function isPullRestricted({
  hasAccount,
  nextWashAvailable,
  minutesAllowed,
}: Pick<PullCircumstances, 'hasAccount' | 'nextWashAvailable' | 'minutesAllowed'>) {
  return hasAccount && !nextWashAvailable && minutesAllowed != null;
}
