import { ELoaderOptions, useAnimationContext } from '@/core';
import { useLoyaltyDynamicText } from '@/customer/loyalty/useLoyaltyDynamicText';
import { OldZudFooter, useCloseWizard, ZudButtonWide, ZudInformationalScreenLayout } from '@/ui';

export function LoyaltyRedeemSuccessScreen() {
  const texts = useLoyaltyDynamicText();
  const { animationsKeyed } = useAnimationContext();
  const close = useCloseWizard();
  return (
    <ZudInformationalScreenLayout
      lottieSource={animationsKeyed[ELoaderOptions.Success]?.sourceJson}
      title={texts.LOYALTY_REDEEM_SUCCESS_TITLE}
      body={texts.LOYALTY_REDEEM_SUCCESS_BODY}
      bodyPaddingHorizontal={24}
    >
      <OldZudFooter>
        <ZudButtonWide colorType="accent" size="md" label={texts.LOYALTY_REDEEM_SUCCESS_BUTTON} onPress={close} />
      </OldZudFooter>
    </ZudInformationalScreenLayout>
  );
}
