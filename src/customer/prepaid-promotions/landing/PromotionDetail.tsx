import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { EBrandingImage } from '@/common';
import { EPrepaidPromotionScreen, type PrepaidPromotionsParamList } from '@/customer/routes/PrepaidPromotionsParamList';
import { usePrepaidPromotionsNavigation } from '@/customer/routes/stackNavigations';
import { findPromotion, getPromotionKey } from '@/features/prepaid-promotions/PrepaidPromotion';
import { usePrepaidPromotionContext } from '@/features/prepaid-promotions/PrepaidPromotionContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import {
  EkRichText,
  EmptyViewPlaceholder,
  ZudActionButtonFooter,
  ZudImage,
  ZudLoadingIndicator,
  ZudScrollContainer,
  ZudText,
} from '@/ui';

/** A promotion as the shop window shows it, and the way to buy it. */
export function PromotionDetail() {
  const { params } = useRoute<RouteProp<PrepaidPromotionsParamList, EPrepaidPromotionScreen.PromotionDetail>>();
  const { promotions, loading, retry } = usePrepaidPromotionContext();
  const navigation = usePrepaidPromotionsNavigation();

  if (loading) return <ZudLoadingIndicator size="lg" />;
  const promotion = findPromotion(promotions, params);
  if (!promotion && !promotions) return <SomethingWentWrongScreen retry={retry} />;
  // A link may be older than the promotions.
  if (!promotion) {
    return <EmptyViewPlaceholder brandImage={EBrandingImage.Generic} title="This promotion is no longer available." />;
  }

  const { name, sub_title, description, detail_image_url } = promotion.prepaidPromotionDetail;
  return (
    <View style={styles.screen}>
      <ZudScrollContainer>
        <View style={styles.content}>
          <ZudImage uri={detail_image_url} aspectRatio={1.8} borderRadius="none" noImageIcon="image" />
          <View style={styles.texts}>
            <ZudText.BodyXxl fontWeight="bold" color="black" align="center" role="heading">
              {name}
            </ZudText.BodyXxl>
            {!!sub_title && (
              <ZudText.BodyMd color="info" align="center">
                {sub_title}
              </ZudText.BodyMd>
            )}
            <EkRichText html={description} />
          </View>
        </View>
      </ZudScrollContainer>
      <ZudActionButtonFooter
        actions={[
          {
            label: 'next',
            mode: 'principal-action',
            onPress: () => navigation.navigate(EPrepaidPromotionScreen.PurchaseWizardStart, getPromotionKey(promotion)),
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { width: '100%', maxWidth: 720, alignSelf: 'center' },
  texts: { padding: 16, gap: 12 },
});
