import { EConfigurableText, type StripePromotionCode } from '@/common';
import { useConfigurableText } from '@/core';
import { AddRemoveButton, type AdjustmentPlace } from '@/features/checkout/price-rows/AddRemoveButton';
import { PromoPriceRow } from '@/features/checkout/price-rows/adjustmentRows';

type AddRemovePromoCodeButtonProps = AdjustmentPlace & {
  appliedPromoCode?: StripePromotionCode | null;
  /** What the code takes off, in cents. */
  discounts: number;
  onApplyPromoClick: () => unknown;
  removePromoCode: () => unknown;
  /** In place of the code itself. */
  label?: string | null;
};

export function AddRemovePromoCodeButton({
  appliedPromoCode,
  discounts,
  onApplyPromoClick,
  removePromoCode,
  label,
  ...place
}: AddRemovePromoCodeButtonProps) {
  const text = useConfigurableText();
  return (
    <AddRemoveButton
      {...place}
      iconLeft="tag-outline"
      label={text(EConfigurableText.CheckoutApplyPromoCodeButton, 'Apply Promotion')}
      onPress={onApplyPromoClick}
      renderRow={
        appliedPromoCode &&
        (look => (
          <PromoPriceRow
            {...look}
            label={label || appliedPromoCode.code}
            discount={discounts}
            handleRemove={removePromoCode}
          />
        ))
      }
    />
  );
}
