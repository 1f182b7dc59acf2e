import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { useNeedsAssistanceMethods } from '@/features/support/useNeedsAssistanceMethods';
import { type RetentionOffer, useRetentionOffer } from './RetentionOfferContext';
import { RetentionOfferLayout } from './RetentionOfferLayout';
import { RetentionOfferRespondPopup } from './RetentionOfferRespondPopup';
import { type RetentionOfferScreenProps, useRetentionOfferAnswers } from './useRetentionOfferAnswers';

/** Offers something to a member who is about to leave. */
export function RetentionOfferScreenGlobal(props: RetentionOfferScreenProps) {
  const { retentionOffer } = useRetentionOffer();
  return retentionOffer ? (
    <Offer {...props} offer={retentionOffer} />
  ) : (
    <SomethingWentWrongScreen customText="Please try again" />
  );
}

function Offer({ offer, ...host }: RetentionOfferScreenProps & { offer: RetentionOffer }) {
  const text = useConfigurableText();
  const { SupportMenu, handleOnPress } = useNeedsAssistanceMethods();
  const { accept, isAccepting, decline, isDeclining, abort, ...popup } = useRetentionOfferAnswers(
    offer,
    host,
    handleOnPress,
  );

  return (
    <>
      <RetentionOfferLayout
        image={offer.promotion_image_url}
        description={offer.promotion_text}
        acceptButtonText={offer.accept_offer_button_text || 'Accept'}
        declineButtonText={offer.decline_offer_button_text || 'Decline'}
        abortButtonText={text(EConfigurableText.RetentionBotOfferAbortButtonText, 'Nevermind')}
        onAccept={accept}
        onDecline={decline}
        onAbort={abort}
        isAccepting={isAccepting}
        isDeclining={isDeclining}
      />
      <RetentionOfferRespondPopup
        {...popup}
        acceptOfferText={offer.accept_offer_text}
        declineOfferText={offer.decline_offer_text}
      />
      <SupportMenu />
    </>
  );
}
