import type { PromotionCost } from '@/common';
import { formatPrice } from '@/features/plans/picker/formatPrice';
import type { PrepaidPromotion } from '@/features/prepaid-promotions/PrepaidPromotion';
import { validatePromotionQuantity } from '@/features/prepaid-promotions/validatePromotionQuantity';
import {
  useGetDeviceType,
  withForm,
  ZudContainer,
  ZudCounter,
  ZudFormSelectInput,
  ZudImage,
  ZudKeyboardAwareScrollContainer,
  ZudText,
} from '@/ui';
import { useCompleteStep } from './useCompleteStep';

interface QuantityStepProps {
  stepKey: string;
  promotion: PrepaidPromotion;
  /** What the promotion can be bought for. */
  field: { name: string; label: string; placeholder: string; required: string };
  options: { key: number; label: string; value: string | number }[];
  chosen?: string | number;
  onChoose: (value: string | number | null) => void;
  quantity: number;
  onQuantityChange: (quantity: number) => void;
  cost?: PromotionCost;
}

/** What exactly of a promotion, and how often. */
export const QuantityStep = withForm({}, (props: QuantityStepProps) => {
  const { stepKey, promotion, field, options, chosen, onChoose, quantity, onQuantityChange, cost } = props;
  const { name, detail_image_url, purchase_limit } = promotion.prepaidPromotionDetail;
  const { isTablet, isPortrait, isLow } = useGetDeviceType();
  const share = isPortrait ? undefined : 1;
  const isAllowed = validatePromotionQuantity(promotion, quantity) === true;
  useCompleteStep(stepKey, chosen !== undefined && quantity > 0 && isAllowed);

  return (
    <ZudKeyboardAwareScrollContainer padding={4} gap={4}>
      {!isLow && (
        <ZudContainer height={isTablet && isPortrait ? 250 : 120}>
          <ZudImage uri={detail_image_url} noImageIcon="image" />
        </ZudContainer>
      )}
      <ZudText.BodyLg fontWeight="bold" role="heading">
        {name || 'Your Selected Promotion'}
      </ZudText.BodyLg>
      {/* Nobody has to scroll to the quantity: on a tablet that lies it stands beside the choice. */}
      <ZudContainer flexDirection={isPortrait ? 'column' : 'row'} gap={4}>
        <ZudContainer flex={share}>
          <ZudFormSelectInput
            name={field.name}
            label={field.label}
            placeholder={field.placeholder}
            items={options}
            defaultValue={chosen}
            handleChange={onChoose}
            rules={{ required: field.required }}
          />
        </ZudContainer>
        <ZudContainer flex={share} gap={1}>
          <ZudText.BodyMd color="black">Promotion Quantity*</ZudText.BodyMd>
          <ZudCounter
            accessibilityLabel="Promotion Quantity"
            quantity={quantity}
            minQuantity={1}
            maxQuantity={purchase_limit || MOST}
            inputPlaceholder="1"
            showError={!isAllowed}
            onQuantityChange={onQuantityChange}
          />
          {!!purchase_limit && <ZudText.BodySm color="info">{`Maximum allowed: ${purchase_limit}`}</ZudText.BodySm>}
        </ZudContainer>
      </ZudContainer>
      {cost && (
        <ZudText.BodyLg fontWeight="bold" color="black">
          {`Total Price: $${formatPrice(cost.discountedPrice)}`}
        </ZudText.BodyLg>
      )}
    </ZudKeyboardAwareScrollContainer>
  );
});

const MOST = 999;
