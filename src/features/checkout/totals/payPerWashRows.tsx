import { toDollars } from '@/common';
import { toDollarDeduction } from '@/features/checkout/price-rows/amountTexts';
import { EkPriceRow } from '@/features/checkout/price-rows/EkPriceRow';
import { useLineItemNames } from '@/features/checkout/price-rows/useLineItemNames';

// All amounts are in cents.

export function PPWSubtotalRow({ subtotal }: { subtotal: number }) {
  return <EkPriceRow left={{ text: 'Subtotal', isBold: true }} right={{ text: toDollars(subtotal), isBold: true }} />;
}

export function MobileAppDiscountsRow({ amount, label }: { amount?: number | null; label?: string | null }) {
  return (
    !!amount &&
    amount > 0 && (
      <EkPriceRow left={{ text: label || 'Mobile App Discount' }} right={{ text: toDollarDeduction(amount) }} />
    )
  );
}

type PrepaidWashRowProps = {
  washTypeName: string;
  discount: number;
  handleRemove?: () => unknown;
  bold?: boolean;
  marginTop?: number;
};

export function PrepaidWashRow({ washTypeName, discount, handleRemove, bold, marginTop = 5 }: PrepaidWashRowProps) {
  const names = useLineItemNames();
  return (
    <EkPriceRow
      left={{ text: [names.prepaidWash, washTypeName].filter(Boolean).join(' - '), isBold: bold }}
      right={{ text: toDollarDeduction(discount) }}
      removeRow={handleRemove}
      style={{ marginTop }}
    />
  );
}
