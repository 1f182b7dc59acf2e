import { useState } from 'react';
import { toDisplayDate, unixToUtc } from '@/common';
import { useBrandingContext } from '@/core';
import type { useAccountApproachGlobal } from '@/features/accounts/useAccountApproachGlobal';
import { goOn } from '@/features/checkout/paying/goOn';
import {
  type MembershipPrices,
  useMembershipOverviewHelpersGlobal,
} from '@/features/membership-management/overview/useMembershipOverviewHelpersGlobal';
import { changeMembership } from '@/features/memberships/changeMembership';
import { useAction } from '@/ui';
import { getPauseDurationOptions, getPauseIntervalDate, getPauseSubscriptionComment } from './pauseDates';

export interface PauseFormValues {
  /** The number of billing cycles. */
  pauseDuration: number | null;
}

export interface CompletedPause {
  numberOfCycles: number;
  /** What staff read about the pause. */
  comment: string;
  planName: string;
}

interface PauseMembershipInput extends MembershipPrices {
  executeApproach: ReturnType<typeof useAccountApproachGlobal>;
  pauseSubscription: (numberOfCycles: number, comment: string) => Promise<unknown>;
  pauseVehicleSubscription: (vehicleId: number, numberOfCycles: number, comment: string) => Promise<unknown>;
  selectedVehicleId: number | null | undefined;
  /** What follows a pause. */
  onComplete: (pause: CompletedPause) => unknown;
}

/** For how long a membership can be paused, what that means, and the pause itself. */
export function usePauseMembershipGlobal({
  executeApproach,
  pauseSubscription,
  pauseVehicleSubscription,
  selectedVehicleId,
  onComplete,
  ...prices
}: PauseMembershipInput) {
  const { info } = useBrandingContext();
  const overview = useMembershipOverviewHelpersGlobal(prices);
  const { planName = 'Unknown', nextInvoiceDate, planInterval, planIntervalCount } = overview;
  const [duration, setDuration] = useState<number | null>(null);

  const billing =
    nextInvoiceDate && planInterval && planIntervalCount
      ? { start: nextInvoiceDate, interval: planInterval, count: planIntervalCount }
      : undefined;

  const pause = useAction(async (numberOfCycles: number) => {
    if (!billing) return;
    const comment = getPauseSubscriptionComment(numberOfCycles, billing.start, billing.interval, billing.count);
    await changeMembership({
      executeApproach,
      vehicleId: selectedVehicleId,
      ofAccount: () => pauseSubscription(numberOfCycles, comment),
      ofVehicle: vehicleId => pauseVehicleSubscription(vehicleId, numberOfCycles, comment),
    });
    goOn(() => onComplete({ numberOfCycles, comment, planName }));
  }, 'We could not pause your plan. Please try again.');

  return {
    durationOptions: billing
      ? getPauseDurationOptions(billing.start, info?.max_pause_months ?? 12, billing.interval, billing.count)
      : [],
    planName,
    nextInvoiceDate: nextInvoiceDate ? toDisplayDate(unixToUtc(nextInvoiceDate)) : '',
    billingResumes:
      duration && billing
        ? `${overview.currentTermsPrice} on ${getPauseIntervalDate(billing.start, duration, billing.interval, billing.count)}`
        : 'Please select a duration',
    loading: overview.loadingProducts || pause.isBusy,
    updateBillingPreview: setDuration,
    handlePauseMembership: async ({ pauseDuration }: PauseFormValues) => {
      if (pauseDuration) await pause.run(pauseDuration);
    },
  };
}
