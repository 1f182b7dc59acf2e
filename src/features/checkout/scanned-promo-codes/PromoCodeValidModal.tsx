import { EScanPromoCodeRedemptionType, toDate } from '@/common';
import { ZudContainer, ZudText } from '@/ui';
import { PromoCodeResultModal, type PromoCodeResultModalProps } from './PromoCodeResultModal';

export type ValidPromoCode = {
  code: string;
  /** In words: "$10 off". */
  discount: string;
  /** Empty for a code that takes its discount off a whole purchase. */
  validFor?: { washTypeId: number; name: string }[] | null;
  redemptionType: `${EScanPromoCodeRedemptionType}`;
  expiration?: Date | string | null;
  currentLocationName: string;
  onContinue: () => void;
  onCancel: () => void;
};

export function PromoCodeValidModal({
  code,
  discount,
  validFor,
  redemptionType,
  expiration,
  currentLocationName,
  onContinue,
  onCancel,
  ...modal
}: PromoCodeResultModalProps & ValidPromoCode) {
  return (
    <PromoCodeResultModal
      {...modal}
      icon="check-circle"
      iconColor="success"
      title="Valid Promo Code"
      filledButton={{ label: 'Continue', onPress: onContinue }}
      outlinedButton={{ label: 'Cancel', onPress: onCancel }}
    >
      <ZudContainer gap={2}>
        <LabelValueRow label="Promo Code" value={code} />
        <LabelValueRow label="Discount" value={discount} />
        <LabelValueRow label="Valid For" value={validFor?.map(({ name }) => name).join(', ') || '—'} />
        <LabelValueRow label="Redemption Type" value={REDEMPTION_TYPES[redemptionType] ?? ''} />
        <LabelValueRow label="Expires" value={toExpirationText(expiration)} />
        <LabelValueRow label="Current Location" value={currentLocationName} />
      </ZudContainer>
    </PromoCodeResultModal>
  );
}

const REDEMPTION_TYPES: Record<`${EScanPromoCodeRedemptionType}`, string> = {
  [EScanPromoCodeRedemptionType.WashType]: 'Wash Type',
  [EScanPromoCodeRedemptionType.Invoice]: 'Retail Invoice',
};

function LabelValueRow({ label, value }: { label: string; value: string }) {
  return (
    <ZudContainer flexDirection="row" justifyContent="space-between" alignItems="center" gap={4}>
      <ZudText.CaptionMd fontWeight="bold" color="primaryDark" textTransform="uppercase">
        {label}
      </ZudText.CaptionMd>
      <ZudContainer flexShrink={1}>
        <ZudText.BodySm color="info" align="right">
          {value}
        </ZudText.BodySm>
      </ZudContainer>
    </ZudContainer>
  );
}

function toExpirationText(expiration: ValidPromoCode['expiration']) {
  const date = toDate(expiration ?? Number.NaN);
  if (Number.isNaN(date.getTime())) return 'No expiration';
  return date.toLocaleDateString('en-US', { month: 'long', day: 'numeric', year: 'numeric' });
}
