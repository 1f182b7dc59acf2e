import { EConfigurableText, type StripePromotionCode } from '@/common';
import { useConfigurableText } from '@/core';
import { ApplyLink } from '@/features/checkout/price-rows/ApplyLink';
import { EkPriceRowCustom } from '@/features/checkout/price-rows/EkPriceRow';
import { PromoPriceRowOld } from '@/features/checkout/price-rows/PromoPriceRowOld';

type AddRemoveCouponButtonProps = {
  appliedPromoCode?: StripePromotionCode | null;
  addBottomMargin?: boolean;
  /** What the code takes off, in cents. */
  discounts: number;
  /** In place of the code itself. */
  label?: string | null;
  removePromoCode: () => unknown;
  onApplyPromotionClick: () => unknown;
};

/** The promo code of a membership's checkout. */
export function AddRemoveCouponButton({
  appliedPromoCode,
  addBottomMargin = false,
  discounts,
  label,
  removePromoCode,
  onApplyPromotionClick,
}: AddRemoveCouponButtonProps) {
  const text = useConfigurableText();
  return (
    <EkPriceRowCustom style={{ width: '100%', marginBottom: addBottomMargin ? 12 : 0 }}>
      {appliedPromoCode ? (
        <PromoPriceRowOld
          discount={discounts}
          label={label || appliedPromoCode.code}
          removePromoCode={removePromoCode}
        />
      ) : (
        <ApplyLink
          label={text(EConfigurableText.CheckoutApplyPromoCodeLabel, 'Apply promotion')}
          onPress={onApplyPromotionClick}
        />
      )}
    </EkPriceRowCustom>
  );
}
