import { DenominationCountInputList } from '@/features/cash-counts/DenominationCountInputList';
import type { DenominationCount } from '@/features/cash-counts/denominationCounts';
import { ZudContainer, ZudText } from '@/ui';
import { describeAvailable, takeCounts, toLimits } from './availableCounts';

interface QuantityChoiceProps {
  title: string;
  counts: DenominationCount[];
  onChange: (counts: DenominationCount[]) => void;
  /** How many bills and coins there are where they come from, and what that place is called: "Available in Safe". */
  available?: { label: string; counts: DenominationCount[] };
  /** Lets nobody choose more than there are. */
  isLimited?: boolean;
  disabled?: boolean;
}

/** Which bills and coins are moved. */
export function QuantityChoice({ title, counts, onChange, available, isLimited, disabled }: QuantityChoiceProps) {
  const inPlace = available && takeCounts(counts, available.counts);
  return (
    <ZudContainer gap={4}>
      <ZudText.BodyLg fontWeight="bold" color="text">
        {title}
      </ZudText.BodyLg>
      <DenominationCountInputList
        denominationCounts={counts}
        onChange={onChange}
        inputConfigs={inPlace && describeAvailable(inPlace, available.label)}
        maxCount={isLimited && inPlace ? toLimits(inPlace) : undefined}
        disabled={disabled}
      />
    </ZudContainer>
  );
}
