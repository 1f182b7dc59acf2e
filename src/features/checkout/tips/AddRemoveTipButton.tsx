import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { AddRemoveButton, type AdjustmentPlace } from '@/features/checkout/price-rows/AddRemoveButton';
import { TipPriceRow } from '@/features/checkout/price-rows/adjustmentRows';

type AddRemoveTipButtonProps = AdjustmentPlace & {
  /** In cents; 0 for no tip. */
  tipAmount: number;
  onAddTipClick: () => unknown;
  removeTip: () => unknown;
};

export function AddRemoveTipButton({ tipAmount, onAddTipClick, removeTip, ...place }: AddRemoveTipButtonProps) {
  const text = useConfigurableText();
  return (
    <AddRemoveButton
      {...place}
      iconLeft="account-cash-outline"
      label={text(EConfigurableText.TipCheckoutScreenAddATipButtonText, 'Add a tip')}
      onPress={onAddTipClick}
      renderRow={tipAmount !== 0 && (look => <TipPriceRow {...look} amount={tipAmount} handleRemove={removeTip} />)}
    />
  );
}
