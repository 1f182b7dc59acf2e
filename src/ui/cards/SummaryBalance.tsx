import { View } from 'react-native';
import { MonetaryValue } from '@/common';
import { TEST_IDS, useZudTheme } from '@/core';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { EkText } from '@/ui/text/EkText';
import { getResponsiveFontSize } from './getResponsiveFontSize';

type SummaryBalanceProps = { balance: { type: 'Credit' | 'Debit'; value: MonetaryValue }; testID?: string };

/** An amount in large figures, between a raised sign and raised cents. */
export function SummaryBalance({ balance, testID }: SummaryBalanceProps) {
  const { colors } = useZudTheme();
  const { width } = useGetDeviceType();
  const color = colors.accentText;
  // The figures fill the card without being enlarged.
  const figure = { allowFontScaling: false, style: { color } };
  const sign = balance.type === 'Debit' ? '-$' : '$';
  const amount = MonetaryValue.getDollars(balance.value).toFixed(2);
  const size = Math.min(getResponsiveFontSize(getBaseSize(amount), width), LARGEST_SIZE);

  return (
    <View
      testID={testID}
      accessible
      accessibilityRole="image"
      accessibilityLabel={sign + amount}
      style={{ flexDirection: 'row', alignItems: 'flex-start' }}
    >
      <EkText {...figure} testID={TEST_IDS.SummaryBalance_EkText_Debit} size={size / 2}>
        {sign}
      </EkText>
      <EkText {...figure} size={size} style={{ color, fontWeight: '700', lineHeight: size * 1.12 }}>
        {amount.slice(0, -3)}
      </EkText>
      <EkText {...figure} testID={TEST_IDS.SummaryBalance_EkText_BalanceDec} size={size / 2}>
        {amount.slice(-3)}
      </EkText>
    </View>
  );
}

function getBaseSize({ length }: string) {
  if (length > 5) return 45;
  return length === 5 ? 65 : 75;
}

// On tablets it would outgrow the card.
const LARGEST_SIZE = 110;
