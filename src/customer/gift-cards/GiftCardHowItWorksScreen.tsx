import { EBrandingImage, EConfigurableText } from '@/common';
import { useBrandingContext, useConfigurableText } from '@/core';
import { EkRichText, ZudBrandImage, ZudScrollContainer, ZudTabletSpacingContainer } from '@/ui';

/** The tenant's own words about gift cards. */
export function GiftCardHowItWorksScreen() {
  const { info } = useBrandingContext();
  const text = useConfigurableText();
  const html = text(
    EConfigurableText.EndUserGiftCardHowItWorks,
    '<p>A gift card is sent by email. Whoever gets it can put its value into their wallet.</p>',
  );

  return (
    <ZudScrollContainer>
      <ZudTabletSpacingContainer padding={4} gap={4}>
        <ZudBrandImage image={EBrandingImage.GiftCardHowItWorks} aspectRatio={5 / 3} resizeMode="contain" />
        <EkRichText html={html.replaceAll('[BusinessName]', () => info?.name || 'ZUD')} />
      </ZudTabletSpacingContainer>
    </ZudScrollContainer>
  );
}
