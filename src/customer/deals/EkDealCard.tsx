import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core';
import { openDeal } from '@/customer/links/openDeal';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import type { Deal } from '@/features/deals/Deal';
import { EkText, EkTitle, ZudCardBase, ZudTouchableOverlay } from '@/ui';
import { DealImage } from './DealImage';

/** Leads to the deal. */
export function EkDealCard({ deal, style }: { deal: Deal; style?: StyleProp<ViewStyle> }) {
  const navigation = useRootNavigation();
  return (
    <ZudCardBase style={style}>
      <ZudTouchableOverlay
        testID={TEST_IDS.DealsCard_Card}
        accessibilityLabel={[deal.name, deal.headline__c].filter(Boolean).join(', ')}
        onPress={() => openDeal(navigation, deal)}
      >
        <DealImage testID={TEST_IDS.DealsCard_CardCover} deal={deal} />
        <View testID={TEST_IDS.DealsCard_CardContent} style={styles.content}>
          <EkTitle testID={TEST_IDS.DealsCard_EkTitle}>{deal.name}</EkTitle>
          {deal.headline__c ? <EkText testID={TEST_IDS.DealsCard_EkText}>{deal.headline__c}</EkText> : null}
        </View>
      </ZudTouchableOverlay>
    </ZudCardBase>
  );
}

const styles = StyleSheet.create({ content: { padding: 16, gap: 4 } });
