import { use, useState } from 'react';
import { EConfigurableText, toCents } from '@/common';
import { useBrandingContext, useConfigurableText } from '@/core';
import { BottomSheetContext, BottomSheetWithForm } from '@/ui';
import { TipForm } from './TipForm';

type TipSheetProps = {
  /** Gets the tip in cents. */
  onSubmit: (tipAmount: number) => unknown;
};

/** Asks for a tip in the app's sheet, and closes it with the answer. */
export function TipSheet({ onSubmit }: TipSheetProps) {
  const text = useConfigurableText();
  const { info } = useBrandingContext();
  const { closeBottomSheetModal } = use(BottomSheetContext);
  // The button can still be pressed while the sheet goes down.
  const [isSubmitted, setIsSubmitted] = useState(false);

  return (
    <BottomSheetWithForm<{ tipAmount: string }>
      title={text(EConfigurableText.TipCheckoutScreenDrawerHeaderText, 'How much would you like to tip?', 'mayBeEmpty')}
      disabled={isSubmitted}
      handleSubmit={({ tipAmount }) => {
        setIsSubmitted(true);
        onSubmit(toCents(Number(tipAmount)));
        closeBottomSheetModal();
      }}
    >
      <TipForm
        infoText={text(EConfigurableText.TipCheckoutScreenMinimumTipInfoMessage, '$1 minimum tip')}
        maxTip={info?.max_tip_amount}
        inputPlaceholder={text(EConfigurableText.TipCheckoutScreenInputPlaceholder, 'Tip Amount')}
      />
    </BottomSheetWithForm>
  );
}
