import { formatCurrency } from '@/common';
import {
  type DenominationCount,
  getDollarAmountFromDenominationCounts,
} from '@/features/cash-counts/denominationCounts';
import { ZudButtonWide, ZudContainer, ZudNoteCard, ZudText } from '@/ui';
import type { NoteConfig } from './NoteConfig';
import { QuantityChoice } from './QuantityChoice';

export interface TransferConfig {
  noteCard: NoteConfig;
  title: string;
  buttonLabel: string;
  totalAmountLabel: string;
}

interface ReconcileDenominationTransferProps {
  availableCounts: DenominationCount[];
  allocationDenominationCounts: DenominationCount[];
  onChange: (counts: DenominationCount[]) => void;
  config: TransferConfig;
}

/** Staff decide how much of the counted cash goes to one place. */
export function ReconcileDenominationTransfer({
  availableCounts,
  allocationDenominationCounts,
  onChange,
  config: { noteCard, title, buttonLabel, totalAmountLabel },
}: ReconcileDenominationTransferProps) {
  return (
    <ZudContainer gap={4}>
      <ZudNoteCard {...noteCard} colorType="accent" icon="information" />
      <QuantityChoice
        isLimited
        title={title}
        counts={allocationDenominationCounts}
        onChange={onChange}
        available={{ label: 'Available', counts: availableCounts }}
      />
      <ZudButtonWide
        buttonType="outlined"
        colorType="primary"
        label={buttonLabel}
        onPress={() => onChange(availableCounts)}
      />
      <ZudContainer flexDirection="row" justifyContent="space-between" alignItems="center" gap={4}>
        <ZudText.BodyMd fontWeight="bold" color="text">
          {totalAmountLabel}
        </ZudText.BodyMd>
        <ZudText.BodyXl fontWeight="bold" color="primary">
          {formatCurrency(getDollarAmountFromDenominationCounts(allocationDenominationCounts))}
        </ZudText.BodyXl>
      </ZudContainer>
    </ZudContainer>
  );
}
