import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { TEST_IDS, useBrandingContext, useZudTheme } from '@/core';
import type { ProductPrice } from '@/features/products/Product';
import { EkCard, EkText } from '@/ui';
import { getHeadlinePrice } from './getHeadlinePrice';

/** The name of a plan and what it costs. */
export function CardHeader({ pricesWithTier, children }: PropsWithChildren<{ pricesWithTier: ProductPrice[] }>) {
  const { colors } = useZudTheme();
  const { info } = useBrandingContext();
  const { isFromPrice, price, termLabel } = getHeadlinePrice(pricesWithTier, info?.plan_sign_up_price_to_display);

  return (
    <EkCard.Header testID={TEST_IDS.CardHeader_EkCardHeader} style={styles.header}>
      <EkCard.Title testID={TEST_IDS.CardHeader_EkCardTitle} size={18}>
        {children}
      </EkCard.Title>
      <View testID={TEST_IDS.CardHeader_View_Price} style={styles.price}>
        {isFromPrice && (
          <EkText testID={TEST_IDS.CardHeader_EkText_AsLowAs} size={14} style={styles.asLowAs}>
            {'as low\nas'}
          </EkText>
        )}
        <EkText.Bold testID={TEST_IDS.CardHeader_EkTextBold_DollarSign} size={20} style={styles.dollarSign}>
          $
        </EkText.Bold>
        <EkText.Bold testID={TEST_IDS.CardHeader_EkTextBold_TermPrice} size={40} style={{ color: colors.black }}>
          {price}
        </EkText.Bold>
        <EkText.Bold testID={TEST_IDS.CardHeader_EkTextBold_TermLabel} size={16} style={styles.termLabel}>
          {termLabel}
        </EkText.Bold>
      </View>
    </EkCard.Header>
  );
}

const styles = StyleSheet.create({
  header: { gap: 4 },
  price: { flexDirection: 'row', alignItems: 'center' },
  asLowAs: { textAlign: 'right', marginRight: 8 },
  dollarSign: { alignSelf: 'flex-start', marginTop: 6 },
  termLabel: { alignSelf: 'flex-end', marginBottom: 8 },
});
