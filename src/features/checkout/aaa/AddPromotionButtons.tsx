import { type ZudButtonProps, ZudButtonWide, ZudContainer } from '@/ui';

export type AddPromotionButtonsProps = {
  handleAddPromoCodeClick: () => void;
  handleAddAaaMembershipNumberClick: () => void;
};

/** The two ways to a discount. */
export function AddPromotionButtons({
  handleAddPromoCodeClick,
  handleAddAaaMembershipNumberClick,
}: AddPromotionButtonsProps) {
  return (
    <ZudContainer paddingHorizontal={6} paddingTop={2} paddingBottom={6} gap={4}>
      <ZudButtonWide {...BUTTON} label="Add Promo Code" onPress={handleAddPromoCodeClick} />
      <ZudButtonWide {...BUTTON} label="Add AAA Membership" onPress={handleAddAaaMembershipNumberClick} />
    </ZudContainer>
  );
}

const BUTTON: ZudButtonProps = { buttonType: 'filled', colorType: 'primary', size: 'md' };
