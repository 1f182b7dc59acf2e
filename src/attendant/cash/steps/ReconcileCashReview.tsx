import { TEST_IDS } from '@/core';
import { ZudContainer, ZudNoteCard, ZudText } from '@/ui';
import type { NoteConfig } from './NoteConfig';
import { type CountedAmounts, VarianceAmountCard } from './VarianceAmountCard';

interface ReconcileCashReviewProps extends Omit<CountedAmounts, 'recyclerTotalAmount'> {
  headerNoteCardConfig: NoteConfig;
  footerNoteCardConfig: NoteConfig;
}

/** The last look before it counts. */
export function ReconcileCashReview({
  headerNoteCardConfig,
  footerNoteCardConfig,
  ...amounts
}: ReconcileCashReviewProps) {
  return (
    <ZudContainer testID={TEST_IDS.ReconcileCashReview_ZudContainer_VarianceThreshold} gap={4}>
      <ZudNoteCard {...headerNoteCardConfig} colorType="success" icon="information" />
      <ZudText.BodyLg fontWeight="bold" color="text">
        Reconciliation Summary
      </ZudText.BodyLg>
      <VarianceAmountCard {...amounts} />
      <ZudNoteCard {...footerNoteCardConfig} colorType="accent" icon="information" />
    </ZudContainer>
  );
}
