import { useState } from 'react';
import { EEndpointType, toCurrency, toDisplayDate } from '@/common';
import { getUnsentMessage, useApi } from '@/core';
import type { GiftCardRecord } from '@/features/gift-cards/GiftCardRecord';
import {
  ActionCompleteModal,
  EkFormValidation,
  useOneAtATime,
  ZudContainer,
  ZudFormTextInput,
  ZudModal,
  ZudText,
} from '@/ui';
import { GiftCardHistoryImageCard } from './GiftCardHistoryImageCard';

type GiftCardHistoryModalProps = {
  /** The modal is open while there is one. */
  giftCard?: GiftCardRecord;
  currentUserExternalId?: string;
  resendEmailConfig: { showEmailInputField: boolean; showResendEmailButton: boolean };
  onClose: () => void;
  /** Gets the card as it is now, with its new address, also when the e-mail couldn't be sent. */
  onSendEmail: (giftCard: GiftCardRecord, isSent: boolean) => void;
};

/** One gift card, whose e-mail can be sent again. */
export function GiftCardHistoryModal({
  giftCard,
  currentUserExternalId,
  resendEmailConfig,
  onClose,
  onSendEmail,
}: GiftCardHistoryModalProps) {
  const { post } = useApi(EEndpointType.User, 'gift-cards');
  // Kept when it is closed: it is still to be seen while it fades away.
  const [outcome, setOutcome] = useState<Outcome>();
  const { isBusy, run } = useOneAtATime();

  const cardId = giftCard?.id ?? '';
  // The card may have been closed, and another one opened since.
  const isOfCard = outcome?.cardId === cardId;
  const showsOutcome = isOfCard && outcome.isOpen;
  const backToCard = () => setOutcome(outcome && { ...outcome, isOpen: false });

  const resend = ({ email: typed }: { email: string }) => {
    const email = typed.trim();
    const sent = { cardId, email, isOpen: true };
    return run(() =>
      post<ResendAnswer>('resend-gift-card', { id: cardId, email }).then(
        ({ card, emailSent }) => {
          setOutcome({ ...sent, failure: emailSent ? undefined : NOT_SENT });
          onSendEmail(card, emailSent);
        },
        // Reported by the request.
        error => setOutcome({ ...sent, failure: getUnsentMessage(error, NOT_SENT) }),
      ),
    );
  };

  return (
    <>
      <ZudModal
        visible={!!giftCard && !showsOutcome}
        width="large"
        minHeight="extra-large"
        header={{ titleText: 'Transaction Details', onClose }}
        actionsConfig={{
          actions: [
            {
              label: 'Resend Email',
              mode: 'principal-action',
              hide: !resendEmailConfig.showResendEmailButton,
              submitButtonConfig: { submitFormAction: resend, checkIsDirty: false },
              loading: isBusy,
              disabled: isBusy,
            },
            { label: 'Cancel', mode: 'secondary-action-outlined', onPress: onClose },
          ],
        }}
        bottomSheetConfig={{ showBottomSheetOnMobile: false }}
        padding={4}
        gap={4}
      >
        <GiftCardHistoryImageCard giftCardId={giftCard?.id} />
        {giftCard && <Details giftCard={giftCard} userId={currentUserExternalId} />}
        {resendEmailConfig.showEmailInputField && (
          <ZudContainer gap={2}>
            <ZudText.BodyLg fontWeight="bold" color="black" role="heading">
              Recipient
            </ZudText.BodyLg>
            <ZudFormTextInput
              name="email"
              accessibilityLabel="Email"
              defaultValue={isOfCard ? outcome.email : giftCard?.recipient_email}
              rules={{ required: 'Required', pattern: EkFormValidation.EMAIL_PATTERN }}
              keyboardType="email-address"
              autoCapitalize="none"
            />
          </ZudContainer>
        )}
      </ZudModal>
      <ActionCompleteModal
        visible={showsOutcome}
        error={outcome?.failure ? { message: outcome.failure } : undefined}
        errorAction={backToCard}
        successTextTitle="Email sent."
        successTextButton="Close"
        successAction={backToCard}
      />
    </>
  );
}

const NOT_SENT = 'Email could not be sent.  Please try again.';

interface Outcome {
  cardId: string;
  /** Whoever sends it once more, also after a failure, doesn't mean the address that was wrong. */
  email: string;
  failure?: string;
  isOpen: boolean;
}

interface ResendAnswer {
  card: GiftCardRecord;
  emailSent: boolean;
}

function Details({ giftCard, userId }: { giftCard: GiftCardRecord; userId?: string }) {
  const { created, balance_in_cents, redeemed_on } = giftCard;
  const isBuyer = giftCard.purchased_by_user_external_id === userId;
  const isRedeemer = giftCard.redeemed_by_user_external_id === userId;

  return (
    <ZudContainer gap={2}>
      {isBuyer && <Detail label="Sent On" value={toDisplayDate(created)} />}
      <Detail label="Value" value={toCurrency(balance_in_cents ?? 0)} />
      {isRedeemer && <Detail label="Redeemed On" value={redeemed_on && toDisplayDate(redeemed_on)} />}
      <Detail label="Status" value={redeemed_on && 'Redeemed'} />
    </ZudContainer>
  );
}

function Detail({ label, value }: { label: string; value: string | null | undefined }) {
  return (
    <ZudContainer flexDirection="row" justifyContent="space-between" gap={2}>
      <ZudText.BodyMd color="info">{label}</ZudText.BodyMd>
      <ZudText.BodyMd color={value ? 'black' : 'info'}>{value || 'Not Redeemed'}</ZudText.BodyMd>
    </ZudContainer>
  );
}
