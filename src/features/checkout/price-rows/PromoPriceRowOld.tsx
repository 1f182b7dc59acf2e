import { toDeduction } from './amountTexts';
import { EkPriceRow } from './EkPriceRow';
import { NamedIcon } from './NamedIcon';

type PromoPriceRowOldProps = {
  /** In cents. */
  discount: number;
  label?: string | null;
  removePromoCode?: () => unknown;
};

/** What a code takes off, or, for one that changes the price itself, that it is applied. */
export function PromoPriceRowOld({ discount, label, removePromoCode }: PromoPriceRowOldProps) {
  if (discount > 0 && !removePromoCode) {
    return <EkPriceRow left={{ text: 'Promo Discount' }} right={{ text: toDeduction(discount) }} />;
  }
  if (discount <= 0 && !label) {
    return null;
  }

  const name = `Coupon ${label ? `- ${label}` : ''}`;
  return (
    <EkPriceRow
      left={{ text: name, custom: () => <NamedIcon icon="ticket" name={name} /> }}
      right={{ text: discount > 0 ? toDeduction(discount) : 'Applied' }}
      removeRow={removePromoCode}
    />
  );
}
