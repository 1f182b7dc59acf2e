import { Image, Pressable, StyleSheet, View } from 'react-native';
import { openDeal } from '@/customer/links/openDeal';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import type { Deal } from '@/features/deals/Deal';
import { EkText, EkTitle, useGetDeviceType, ZudButton } from '@/ui';

export function WidgetDealCard({ deal, isHorizontal = false }: { deal: Deal; isHorizontal?: boolean }) {
  const { width } = useGetDeviceType();
  const navigation = useRootNavigation();
  const open = () => openDeal(navigation, deal, { selectDealsTab: true });

  return (
    <View style={[styles.card, isHorizontal && { width: 0.8 * width, height: 250 }]}>
      <Pressable accessibilityRole="button" accessibilityLabel={deal.name} onPress={open}>
        {deal.image_url__c && (
          <Image source={{ uri: deal.image_url__c }} style={[styles.cover, isHorizontal && { maxHeight: 175 }]} />
        )}
        <View style={styles.texts}>
          <EkTitle numberOfLines={1}>{deal.name}</EkTitle>
          {deal.headline__c && <EkText numberOfLines={isHorizontal ? 1 : 2}>{deal.headline__c}</EkText>}
        </View>
      </Pressable>
      {!isHorizontal && (
        <View style={styles.actions}>
          <ZudButton colorType="primary" size="sm" label="View Deal" onPress={open} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    maxWidth: 400,
    marginTop: 8,
    marginHorizontal: 16,
    marginBottom: 16,
    borderRadius: 5,
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
  cover: { height: 195, borderTopLeftRadius: 5, borderTopRightRadius: 5 },
  texts: { gap: 2, paddingTop: 10, paddingHorizontal: 16, paddingBottom: 8 },
  actions: { alignItems: 'flex-start', paddingVertical: 10, paddingHorizontal: 16 },
});
