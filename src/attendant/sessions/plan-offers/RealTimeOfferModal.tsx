import { EkRichText, useGetDeviceType, ZudContainer, ZudImage, ZudModal, ZudText } from '@/ui';
import type { RealTimeOffer } from './RealTimeOffer';
import { BLOCKED_USER_TEXT } from './usePlanRefusalText';

interface RealTimeOfferModalProps {
  visible: boolean;
  offer?: RealTimeOffer;
  onAccept: () => unknown;
  onDecline: () => unknown;
  acceptingOfferLoading?: boolean;
  decliningOfferLoading?: boolean;
  /** Blocked customers can't accept the offer. */
  isUserBlocked?: boolean;
  blockedUserHelperText?: string;
}

/** What the attendant offers to the customer at the lane. It's left by their answer alone. */
export function RealTimeOfferModal({
  visible,
  offer,
  onAccept,
  onDecline,
  acceptingOfferLoading = false,
  decliningOfferLoading = false,
  isUserBlocked = false,
  blockedUserHelperText = BLOCKED_USER_TEXT,
}: RealTimeOfferModalProps) {
  const { isTablet } = useGetDeviceType();
  if (!offer) return null;
  const isAnswering = acceptingOfferLoading || decliningOfferLoading;
  const headline = offer.headline || 'Special Offer';

  return (
    <ZudModal
      visible={visible}
      width="full"
      maxHeight="extra-large"
      accessibilityLabel={headline}
      padding={4}
      gap={4}
      actionsConfig={{
        actions: [
          {
            label: offer.accept_button_text || 'Accept Offer',
            mode: 'principal-action',
            disabled: isUserBlocked || isAnswering,
            loading: acceptingOfferLoading,
            onPress: onAccept,
          },
          {
            label: offer.decline_button_text || 'Decline Offer',
            mode: 'secondary-action-outlined',
            disabled: isAnswering,
            loading: decliningOfferLoading,
            onPress: onDecline,
          },
        ],
      }}
    >
      {offer.attendant_image && (
        <ZudContainer alignItems="center">
          {/* As wide as a tablet on its side it would leave no room for the offer itself. */}
          <ZudImage uri={offer.attendant_image} aspectRatio={1.75} width={isTablet ? '50%' : '100%'} />
        </ZudContainer>
      )}
      <ZudText.H4 fontWeight="bold" color="text" align="center" role="heading">
        {headline}
      </ZudText.H4>
      {offer.description && <EkRichText html={offer.description} />}
      {isUserBlocked && (
        <ZudText.BodyMd color="error" align="center">
          {blockedUserHelperText}
        </ZudText.BodyMd>
      )}
    </ZudModal>
  );
}
