import { Image, ImageBackground, StyleSheet, useWindowDimensions } from 'react-native';
import { EBrandingImage, EEndpointType } from '@/common';
import { useApi, useFetchDataByKey, useZudTheme, useZudThemeContext } from '@/core';
import type { GiftCardPromotion } from '@/features/gift-cards/GiftCardPromotion';
import { ZudText } from '@/ui';

/** The face of a gift card: that of the promotion it was bought with, else the tenant's own. */
export function GiftCardHistoryImageCard({ giftCardId }: { giftCardId?: string }) {
  const { post } = useApi(EEndpointType.User, 'gift-cards');
  const { colors } = useZudTheme();
  const { images } = useZudThemeContext();
  const { width } = useWindowDimensions();
  const { data: promotion } = useFetchDataByKey(giftCardId, () =>
    post<GiftCardPromotion | undefined>('get-promotion-for-gift-card-purchase', { giftCardId }),
  );
  const promotionImage = promotion?.promotion_tile_image_url;

  return (
    <ImageBackground
      source={promotionImage ? { uri: promotionImage } : images[EBrandingImage.GiftCardHistoryGeneric]}
      resizeMode="cover"
      style={[styles.tile, { backgroundColor: colors.primary }]}
    >
      {!promotionImage && (
        <>
          <Image
            source={images[EBrandingImage.BrandLogo]}
            resizeMode="contain"
            style={{ width: width / 4, height: 32 }}
          />
          <ZudText.BodyLg color="white" textTransform="uppercase">
            Gift Card
          </ZudText.BodyLg>
        </>
      )}
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  tile: {
    height: 160,
    padding: 16,
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    overflow: 'hidden',
  },
});
