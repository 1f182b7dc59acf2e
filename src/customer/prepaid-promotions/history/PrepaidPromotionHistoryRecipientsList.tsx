import { useState } from 'react';
import { toDisplayDate } from '@/common';
import { ZudButtonWide, ZudCard, ZudContainer, ZudIcon, ZudText } from '@/ui';
import { PrepaidPromotionHistoryRecipientResendEmailModal } from './PrepaidPromotionHistoryRecipientResendEmailModal';
import type { PrepaidPurchaseRecipientItem } from './usePurchaseHistory';

export function PrepaidPromotionHistoryRecipientsList({ recipients }: { recipients: PrepaidPurchaseRecipientItem[] }) {
  return recipients.map(recipient => (
    <PrepaidPromotionHistoryRecipientsListItem key={recipient.id} recipient={recipient} />
  ));
}

/** Someone's part of a purchase. While they haven't redeemed it, their e-mail can be sent again. */
export function PrepaidPromotionHistoryRecipientsListItem({ recipient }: { recipient: PrepaidPurchaseRecipientItem }) {
  const { name, quantity, sentOn, redeemed } = recipient;
  const [email, setEmail] = useState(recipient.email);
  const [isResending, setIsResending] = useState(false);

  return (
    <ZudCard borderRadius="sm">
      <ZudContainer padding={4} gap={2}>
        <Fact label="Name:" value={name} />
        {!!email && <Fact label="Email:" value={email} />}
        <Fact label="Quantity:" value={String(quantity)} />
        {!redeemed && (
          <ZudButtonWide colorType="accent" size="sm" label="RESEND EMAIL" onPress={() => setIsResending(true)} />
        )}
      </ZudContainer>
      <ZudContainer
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        paddingVertical={2}
        paddingHorizontal={4}
        backgroundColor="grayLighter"
      >
        <ZudText.BodySm color="grayDark">{toDisplayDate(sentOn)}</ZudText.BodySm>
        <ZudContainer flexDirection="row" alignItems="center" gap={1}>
          <ZudIcon
            icon={redeemed ? 'check-circle' : 'timer-outline'}
            size="xxs"
            color={redeemed ? 'success' : 'grayDark'}
          />
          <ZudText.BodySm color="grayDark">{redeemed ? 'Redeemed' : 'Pending'}</ZudText.BodySm>
        </ZudContainer>
      </ZudContainer>
      <PrepaidPromotionHistoryRecipientResendEmailModal
        visible={isResending}
        onClose={() => setIsResending(false)}
        recipient={recipient}
        setRecipientEmail={setEmail}
      />
    </ZudCard>
  );
}

function Fact({ label, value }: { label: string; value: string }) {
  return (
    <ZudText.BodyMd color="black" numberOfLines={1}>
      <ZudText.BodyMd fontWeight="bold" color="black">
        {label}
      </ZudText.BodyMd>
      {` ${value}`}
    </ZudText.BodyMd>
  );
}
