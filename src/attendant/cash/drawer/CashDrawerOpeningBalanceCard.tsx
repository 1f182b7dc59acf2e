import type { ReactNode } from 'react';
import { DenominationPill } from '@/attendant/cash/steps/DenominationPill';
import { toCurrency } from '@/common';
import { type DenominationCount, getTotalCountFromDenominationCounts } from '@/features/cash-counts/denominationCounts';
import { ZudCard, ZudContainer, ZudDivider, ZudText } from '@/ui';

interface CashDrawerOpeningBalanceCardProps {
  balanceInCents: number;
  denominationCounts: DenominationCount[];
  acceptsCoins: boolean;
}

export function CashDrawerOpeningBalanceCard({
  balanceInCents,
  denominationCounts,
  acceptsCoins,
}: CashDrawerOpeningBalanceCardProps) {
  const balance = toCurrency(balanceInCents);
  const pieces = acceptsCoins ? '' : `${getTotalCountFromDenominationCounts(denominationCounts)} bills`;
  return (
    <ZudCard padding={4} gap={3}>
      <ZudContainer flexDirection="row" justifyContent="space-between" gap={2}>
        <ZudText.BodyLg color="text" fontWeight="bold">
          Opening Balance
        </ZudText.BodyLg>
        <ZudText.BodyLg color="text" fontWeight="bold">
          {balance}
        </ZudText.BodyLg>
      </ZudContainer>
      <Row cells={['DENOMINATION', 'QUANTITY', 'AMOUNT'].map(renderHeading)} />
      <ZudDivider />
      {denominationCounts.map(({ denomination, count }) => (
        <Row
          key={denomination}
          cells={[
            <DenominationPill key="denomination" denomination={denomination} size="md" />,
            renderText(count),
            renderText(toCurrency(denomination * count)),
          ]}
        />
      ))}
      <ZudDivider />
      <Row cells={['Total Opening', pieces, balance].map(text => renderText(text, 'bold'))} />
    </ZudCard>
  );
}

function Row({ cells: [first, second, third] }: { cells: ReactNode[] }) {
  return (
    <ZudContainer flexDirection="row" alignItems="center">
      <ZudContainer flex={1.3} alignItems="flex-start">
        {first}
      </ZudContainer>
      <ZudContainer flex={1} alignItems="center">
        {second}
      </ZudContainer>
      <ZudContainer flex={1} alignItems="flex-end">
        {third}
      </ZudContainer>
    </ZudContainer>
  );
}

/** Grows less than other texts do: three of them share a line on phones. */
const renderHeading = (heading: string) => (
  <ZudText.BodySm key={heading} color="info" maxFontSizeMultiplier={1.1} numberOfLines={1}>
    {heading}
  </ZudText.BodySm>
);

const renderText = (text: string | number, fontWeight?: 'bold') => (
  <ZudText.BodySm key={text} color="text" fontWeight={fontWeight}>
    {text}
  </ZudText.BodySm>
);
