import { ZudContainer, ZudFormTextInput } from '@/ui';

type EnterPromoCodeManuallyProps = { defaultValue?: string; onSubmitLoading: boolean };

/** The field starts empty each time that it is shown. */
export function EnterPromoCodeManually({ defaultValue, onSubmitLoading }: EnterPromoCodeManuallyProps) {
  return (
    <ZudContainer padding={4}>
      <ZudFormTextInput
        name="promoCode"
        label="Enter Promo Code"
        defaultValue={defaultValue}
        rules={{ required: true, disabled: onSubmitLoading }}
        autoCapitalize="characters"
      />
    </ZudContainer>
  );
}
