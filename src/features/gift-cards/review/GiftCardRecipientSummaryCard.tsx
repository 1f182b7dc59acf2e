import { ZudCard, ZudContainer, ZudText } from '@/ui';

/** Whom a digital card goes to. */
export function GiftCardRecipientSummaryCard({ email, message }: { email: string; message?: string }) {
  return (
    <ZudCard padding={4} gap={2}>
      <ZudText.BodyLg fontWeight="bold" color="black" role="heading">
        Recipient
      </ZudText.BodyLg>
      <Detail label="Email" value={email} />
      {!!message && <Detail label="Message" value={message} />}
    </ZudCard>
  );
}

function Detail({ label, value }: { label: string; value: string }) {
  return (
    <ZudContainer>
      <ZudText.BodySm color="info">{label}</ZudText.BodySm>
      <ZudText.BodyMd color="black">{value}</ZudText.BodyMd>
    </ZudContainer>
  );
}
