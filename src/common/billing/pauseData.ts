import type { Subscription } from './Subscription';
import { SubscriptionMetadata } from './SubscriptionMetadata';

export enum EPauseStatus {
  None = 'none',
  /** Arranged, but not begun. */
  Pending = 'pending',
  Paused = 'paused',
}

export interface PauseData {
  pauseStatus: EPauseStatus;
  /** When billing resumes. */
  pauseEndDate?: Date;
}

type PausableSubscription = Pick<Subscription, 'id' | 'metadata' | 'pause_collection'>;

export function getPauseData(
  pauseEndDate: Date | null | undefined,
  pauseEffectiveDate: Date | null | undefined,
): PauseData {
  if (!pauseEndDate || !pauseEffectiveDate) return { pauseStatus: EPauseStatus.None };

  const hasBegun = pauseEffectiveDate.getTime() < Date.now();
  return { pauseStatus: hasBegun ? EPauseStatus.Paused : EPauseStatus.Pending, pauseEndDate };
}

export function getPauseDataFromMetadata(subscription: PausableSubscription | null | undefined): PauseData {
  if (!subscription?.pause_collection) return { pauseStatus: EPauseStatus.None };

  const { pause } = SubscriptionMetadata.parse(subscription.metadata);
  const resumesAt = subscription.pause_collection.resumes_at;
  const pauseEndDate = resumesAt ? new Date(resumesAt * 1000) : undefined;

  return pause ? getPauseData(pauseEndDate, pause.effectiveDate) : { pauseStatus: EPauseStatus.Paused, pauseEndDate };
}

export function getIsSubscriptionPaused(subscription: PausableSubscription | null | undefined): boolean {
  if (!subscription?.id || !subscription.pause_collection) return false;

  const resumesAt = subscription.pause_collection.resumes_at;
  if (resumesAt && Date.now() >= resumesAt * 1000) return false;

  return getPauseDataFromMetadata(subscription).pauseStatus === EPauseStatus.Paused;
}
