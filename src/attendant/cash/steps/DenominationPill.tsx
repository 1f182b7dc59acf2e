import {
  _ALL_DENOMINATION_SHORT_OPTIONS,
  type EDenominationCents,
  isCoinDenomination,
} from '@/features/cash-counts/denominations';
import { ZudPillWithText } from '@/ui';

interface DenominationPillProps {
  denomination: EDenominationCents;
  text?: string;
  size?: 'md' | 'lg';
}

/** Green for bills, yellow for coins. */
export function DenominationPill({
  denomination,
  text = _ALL_DENOMINATION_SHORT_OPTIONS[denomination],
  size = 'lg',
}: DenominationPillProps) {
  const colorType = isCoinDenomination(denomination) ? 'warning' : 'success';
  return <ZudPillWithText text={text} colorType={colorType} shade="light" size={size} />;
}
