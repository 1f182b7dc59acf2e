import { StyleSheet, View } from 'react-native';
import { ELottieAnimations } from '@/common';
import { EkLoadingScreen, useAnimationContext } from '@/core';
import { EkRichText, ZudModal } from '@/ui';

interface RetentionOfferRespondPopupProps {
  responded: boolean;
  accepted: boolean;
  continuing: boolean;
  /** HTML, as is the other. */
  acceptOfferText: string | null | undefined;
  declineOfferText: string | null | undefined;
  onContinue: () => void;
}

/** The tenant's last word to a member who has taken an offer, or hasn't. */
export function RetentionOfferRespondPopup({
  responded,
  accepted,
  continuing,
  acceptOfferText,
  declineOfferText,
  onContinue,
}: RetentionOfferRespondPopupProps) {
  const { loading, animationsKeyed } = useAnimationContext();
  const animationKey = accepted ? ELottieAnimations.RetentionOfferAccepted : ELottieAnimations.RetentionOfferDeclined;
  return (
    <ZudModal
      visible={responded && !loading}
      width="full"
      bottomSheetConfig={{ showBottomSheetOnMobile: false }}
      onDismiss={onContinue}
      accessibilityLabel={accepted ? 'Offer accepted' : 'Offer declined'}
      padding={5}
      gap={4}
      actionsConfig={{
        actions: [
          {
            label: 'Continue',
            mode: 'principal-action',
            loading: continuing,
            disabled: continuing,
            onPress: onContinue,
          },
        ],
      }}
    >
      {animationsKeyed[animationKey]?.sourceJson && (
        <View style={styles.animation}>
          <EkLoadingScreen animationKey={animationKey} loop={false} />
        </View>
      )}
      <EkRichText html={accepted ? acceptOfferText : declineOfferText} />
    </ZudModal>
  );
}

const styles = StyleSheet.create({ animation: { width: 220, height: 220, alignSelf: 'center' } });
