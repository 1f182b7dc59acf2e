import { EConfigurableText, type StripePromotionCode } from '@/common';
import { useConfigurableText } from '@/core';
import { PromoPriceRow } from '@/features/checkout/price-rows/adjustmentRows';
import { PriceRowButton } from '@/features/checkout/price-rows/PriceRowButton';

type AddRemovePromoCodeButtonProps = {
  appliedPromoCode?: StripePromotionCode | null;
  /** What the code takes off, in cents. */
  discounts: number;
  onApplyPromoClick: () => unknown;
  removePromoCode: () => unknown;
  loading: boolean;
  /** In place of the code itself. */
  label?: string | null;
  testID?: string;
  /** Whether it stands by itself, and not in a card with others. */
  soloButton?: boolean;
};

export function AddRemovePromoCodeButton({
  appliedPromoCode,
  discounts,
  onApplyPromoClick,
  removePromoCode,
  loading,
  label,
  testID,
  soloButton = false,
}: AddRemovePromoCodeButtonProps) {
  const text = useConfigurableText();
  return appliedPromoCode ? (
    <PromoPriceRow
      testID={testID}
      isCard={soloButton}
      loading={loading}
      colorType="primary"
      label={label || appliedPromoCode.code}
      discount={discounts}
      handleRemove={removePromoCode}
    />
  ) : (
    <PriceRowButton
      testID={testID}
      soloButton={soloButton}
      loading={loading}
      disabled={loading}
      colorType="primary"
      iconLeft="tag-outline"
      label={text(EConfigurableText.CheckoutApplyPromoCodeButton, 'Apply Promotion')}
      onPress={onApplyPromoClick}
    />
  );
}
