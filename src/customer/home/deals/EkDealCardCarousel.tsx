import { Image, Pressable, StyleSheet, View } from 'react-native';
import { toDisplayDate } from '@/common';
import { TEST_IDS, useZudTheme } from '@/core';
import { openDeal } from '@/customer/links/openDeal';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import type { Deal } from '@/features/deals/Deal';
import { EkText } from '@/ui';

interface EkDealCardCarouselProps {
  deal: Deal;
  /** Off for a copy of a deal that is there already. */
  isReachable?: boolean;
}

export function EkDealCardCarousel({ deal, isReachable = true }: EkDealCardCarouselProps) {
  const navigation = useRootNavigation();
  return (
    <Pressable
      testID={TEST_IDS.DealsCarousel_EkDealCardCarousel_Item}
      accessibilityRole="button"
      accessibilityLabel={deal.name}
      tabIndex={isReachable ? 0 : -1}
      onPress={() => openDeal(navigation, deal, { selectDealsTab: true })}
      style={styles.card}
    >
      {deal.image_only__c ? (
        <Picture uri={deal.carousel_image_only_url || deal.image_url__c} />
      ) : (
        <Summary deal={deal} />
      )}
    </Pressable>
  );
}

function Summary({ deal }: { deal: Deal }) {
  const { colors } = useZudTheme();
  return (
    <View style={styles.summary}>
      <View style={styles.picture}>
        <Picture uri={deal.square_image_url__c || deal.image_url__c} />
      </View>
      <View style={styles.texts}>
        <View>
          <EkText.Bold size={20} numberOfLines={3} style={[styles.centered, { color: colors.primary }]}>
            {deal.name}
          </EkText.Bold>
          {deal.effective_to__c && (
            <EkText size={8} style={[styles.centered, { opacity: 0.6 }]}>
              Expires {toDisplayDate(deal.effective_to__c)}
            </EkText>
          )}
        </View>
        <EkText.Bold numberOfLines={1} style={[styles.centered, { color: colors.accentText }]}>
          {(deal.link_action_label__c ?? 'View Deal').toUpperCase()}
        </EkText.Bold>
      </View>
    </View>
  );
}

function Picture({ uri }: { uri?: string | null }) {
  return uri ? <Image source={{ uri }} style={{ width: '100%', height: '100%' }} /> : null;
}

const styles = StyleSheet.create({
  card: {
    height: 150,
    marginVertical: 7,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: 'white',
    boxShadow: '0 2px 5px rgba(0, 0, 0, 0.3)',
  },
  summary: { flex: 1, flexDirection: 'row' },
  picture: { width: '45%' },
  texts: { flex: 1, justifyContent: 'space-between', padding: 10 },
  centered: { textAlign: 'center' },
});
