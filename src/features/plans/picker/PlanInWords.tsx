import { StyleSheet, View } from 'react-native';
import { darken } from '@/common';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkButton, EkCard } from '@/ui';
import { CardBanner } from './CardBanner';
import { CardHeader } from './CardHeader';
import { RichTextDescription } from './RichTextDescription';
import { labelOfPlan, type PlanCardData } from './usePlanCards';

export function PlanInWords({ card }: { card: PlanCardData }) {
  const { colors } = useZudTheme();
  const { product, pricesWithTier, isSelected } = card;

  return (
    <EkCard testID={TEST_IDS.ProductCard_EkCard} style={[styles.card, { borderColor: colors.borderGray }]}>
      <View testID={TEST_IDS.ProductCard_CardHeader}>
        <CardHeader pricesWithTier={pricesWithTier}>{product.name}</CardHeader>
      </View>
      <EkCard.Content testID={TEST_IDS.ProductCard_EkCardContent} style={styles.content}>
        {!!product.app_description && <RichTextDescription html={product.app_description} />}
        <EkButton
          testID={TEST_IDS.ProductCard_Button}
          icon={isSelected ? 'check-bold' : undefined}
          color={isSelected ? darken(colors.success, 0.25) : undefined}
          disabled={card.disabled}
          accessibilityLabel={labelOfPlan(card)}
          onPress={() => card.onPress(product)}
        >
          {card.buttonText}
        </EkButton>
      </EkCard.Content>
      {product.display_banner && <CardBanner>{product.banner_text}</CardBanner>}
    </EkCard>
  );
}

const styles = StyleSheet.create({
  // As high as its neighbour.
  card: { flexGrow: 1, borderWidth: 1 },
  content: { flexGrow: 1, justifyContent: 'space-between', gap: 16 },
});
