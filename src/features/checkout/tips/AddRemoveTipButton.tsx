import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { TipPriceRow } from '@/features/checkout/price-rows/adjustmentRows';
import { PriceRowButton } from '@/features/checkout/price-rows/PriceRowButton';

type AddRemoveTipButtonProps = {
  /** In cents; 0 for no tip. */
  tipAmount: number;
  onAddTipClick: () => unknown;
  removeTip: () => unknown;
  loading: boolean;
  testID?: string;
  /** Whether it stands by itself, and not in a card with others. */
  soloButton?: boolean;
};

export function AddRemoveTipButton({
  tipAmount,
  onAddTipClick,
  removeTip,
  loading,
  testID,
  soloButton = false,
}: AddRemoveTipButtonProps) {
  const text = useConfigurableText();
  return tipAmount ? (
    <TipPriceRow
      testID={testID}
      isCard={soloButton}
      loading={loading}
      colorType="primary"
      amount={tipAmount}
      handleRemove={removeTip}
    />
  ) : (
    <PriceRowButton
      testID={testID}
      soloButton={soloButton}
      loading={loading}
      disabled={loading}
      colorType="primary"
      iconLeft="account-cash-outline"
      label={text(EConfigurableText.TipCheckoutScreenAddATipButtonText, 'Add a tip')}
      onPress={onAddTipClick}
    />
  );
}
