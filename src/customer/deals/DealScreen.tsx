import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EBrandingImage, EDealType, EEndpointType, toDisplayDate } from '@/common';
import { TEST_IDS, useAnimationContext, useApi, useOnChange, useZudTheme } from '@/core';
import type { DealsParamList } from '@/customer/routes/DealsParamList';
import type { Deal } from '@/features/deals/Deal';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EkRichText, EkText, EkTitle, EmptyViewPlaceholder, ZudCardBase, ZudLoadingIndicator } from '@/ui';
import { DealImage } from './DealImage';
import { useDeals } from './DealsContext';
import { AlreadyRedeemed } from './redemption/AlreadyRedeemed';
import { DealRedemptionPicker } from './redemption/DealRedemptionPicker';
import { findLimitingRedemption } from './redemptions';
import { useGetDealById } from './useGetDealById';

export function DealScreen() {
  const { dealId } = useRoute<RouteProp<DealsParamList, 'Details'>>().params;
  const { deal, loading } = useGetDealById(dealId);
  const { areDealsMissing, refreshDeals } = useDeals();
  useReadReceipt(deal);
  useOpeningAnimation(deal);

  if (deal) return <DealDetails deal={deal} />;
  if (loading) {
    return (
      <View testID={TEST_IDS.DealScreen_ActivityIndicator} style={styles.screen}>
        <ZudLoadingIndicator size="lg" />
      </View>
    );
  }
  if (areDealsMissing) return <SomethingWentWrongScreen retry={refreshDeals} />;
  return (
    <EmptyViewPlaceholder
      brandImage={EBrandingImage.DealScreenNoDealsAvailable}
      title="This deal is no longer available."
    />
  );
}

function DealDetails({ deal }: { deal: Deal }) {
  const { colors } = useZudTheme();
  // What has just been revealed stays, also when the deals are loaded anew and know of it.
  const [isRevealed, setIsRevealed] = useState(false);
  const redemption = LINK_TYPES.has(deal.deal_type__c) ? undefined : findLimitingRedemption(deal);

  return (
    <ScrollView style={[styles.screen, { backgroundColor: colors.surface }]} contentContainerStyle={styles.content}>
      <ZudCardBase style={styles.card}>
        <DealImage
          testID={TEST_IDS.DealScreen_CardCover_SelectedDealImage}
          deal={deal}
          uri={deal.detail_image_url || deal.image_url__c}
        />
        <View style={styles.details}>
          <EkTitle
            testID={TEST_IDS.DealScreen_EkTitle_SelectedDealName}
            accessibilityRole="header"
            style={styles.centered}
          >
            {deal.name}
          </EkTitle>
          {deal.headline__c ? (
            <EkText testID={TEST_IDS.DealScreen_EkTitle_SelectedDealHeadline} size={18} style={styles.centered}>
              {deal.headline__c}
            </EkText>
          ) : null}
          {redemption && !isRevealed ? (
            <AlreadyRedeemed redeemedOnDate={toDisplayDate(redemption.redeemed_on__c)} />
          ) : (
            <DealRedemptionPicker deal={deal} isRevealed={isRevealed} reveal={() => setIsRevealed(true)} />
          )}
          <EkRichText testID={TEST_IDS.DealScreen_EkRichText_SelectedDealDesc} html={deal.description__c} />
        </View>
      </ZudCardBase>
    </ScrollView>
  );
}

/** The links of such deals stay open to customers who have followed them. */
const LINK_TYPES = new Set<Deal['deal_type__c']>([EDealType.URL, EDealType.InAppRedirect]);

function useReadReceipt(deal?: Deal) {
  const { post } = useApi(EEndpointType.User, 'deals');
  useOnChange(() => {
    if (!deal || deal.userDeals?.[0]?.clicked_on__c) return;
    post('read-deal', { dealId: deal.id }).catch(() => {
      // Reported. The customer has nothing to do with it.
    });
  }, [deal?.id]);
}

function useOpeningAnimation(deal?: Deal) {
  const { playAnimation, stopAnimation } = useAnimationContext();
  const key = deal?.onOpenAnimation?.key;
  const play = useEffectEvent(() => key && playAnimation(key));
  const stop = useEffectEvent(stopAnimation);

  useEffect(() => {
    play();
    return () => stop();
  }, []);
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: 16, alignItems: 'center' },
  card: { width: '100%', maxWidth: 700 },
  details: { padding: 16, gap: 20 },
  centered: { textAlign: 'center' },
});
