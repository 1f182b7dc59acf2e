import { toDollarDeduction } from '@/features/checkout/price-rows/amountTexts';
import { EkPriceRow } from '@/features/checkout/price-rows/EkPriceRow';

type ReferralRowProps = {
  /** In cents. */
  discount: number;
  removeReferral?: () => unknown;
  bold?: boolean;
  marginTop?: boolean;
};

export function ReferralRow({ discount, removeReferral, bold, marginTop }: ReferralRowProps) {
  return (
    discount !== 0 && (
      <EkPriceRow
        left={{ text: 'Referral Code', isBold: bold }}
        right={{ text: toDollarDeduction(discount) }}
        removeRow={removeReferral}
        style={{ marginTop: marginTop ? 12 : 5 }}
      />
    )
  );
}
