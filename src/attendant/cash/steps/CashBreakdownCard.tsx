import { formatCurrency } from '@/common';
import { TEST_IDS } from '@/core';
import { ZudCard, ZudContainer, ZudDivider, ZudText } from '@/ui';

/** Amounts are in dollars. */
interface LabelledAmount {
  label: string;
  value: number;
}

interface CashBreakdownCardProps {
  firstValue: LabelledAmount;
  secondValue: LabelledAmount;
  /** A part of the first value, shown on a line of its own. */
  recyclerValue?: LabelledAmount;
  finalValue: { label: string; calcValue: (first: number, second: number) => number };
}

export function CashBreakdownCard({ firstValue, secondValue, recyclerValue, finalValue }: CashBreakdownCardProps) {
  const final = finalValue.calcValue(firstValue.value, secondValue.value);
  const lines = [
    { ...firstValue, value: firstValue.value - (recyclerValue?.value ?? 0) },
    ...(recyclerValue ? [recyclerValue] : []),
    secondValue,
  ];

  return (
    <ZudCard testID={TEST_IDS.CashBreakDownCard_ZudCard_Parent} padding={4} gap={3} backgroundColor="#F5F5F5">
      {lines.map(({ label, value }) => (
        <AmountLine key={label} label={label} amount={formatCurrency(value)} />
      ))}
      <ZudDivider />
      <AmountLine
        label={finalValue.label}
        amount={`${final > 0 ? '+' : ''}${formatCurrency(final)}`}
        color={final < 0 ? 'errorDark' : 'successDark'}
      />
    </ZudCard>
  );
}

interface AmountLineProps {
  label: string;
  amount: string;
  color?: 'text' | 'errorDark' | 'successDark' | 'primary';
  testID?: string;
}

export function AmountLine({ label, amount, color = 'text', testID }: AmountLineProps) {
  return (
    <ZudContainer testID={testID} flexDirection="row" justifyContent="space-between" gap={4}>
      <ZudContainer flexShrink={1}>
        <ZudText.BodyMd fontWeight="bold" color="text">
          {label}
        </ZudText.BodyMd>
      </ZudContainer>
      <ZudText.BodyMd fontWeight="bold" color={color}>
        {amount}
      </ZudText.BodyMd>
    </ZudContainer>
  );
}
