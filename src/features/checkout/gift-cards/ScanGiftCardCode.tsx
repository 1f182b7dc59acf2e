import { useFormContext } from 'react-hook-form';
import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { ScanCodeView } from '@/features/checkout/code-entry/ScanCodeView';
import { EApplyGiftCardModalView } from './EApplyGiftCardModalView';
import { toGiftCardCode } from './toGiftCardCode';

/** Writes what it reads into the form, where the customer can look at it before it is applied. */
export function ScanGiftCardCode({ setView }: { setView: (view: EApplyGiftCardModalView) => void }) {
  const text = useConfigurableText();
  const { setValue, trigger } = useFormContext();
  const goBack = () => setView(EApplyGiftCardModalView.EnterGiftCard);

  return (
    <ScanCodeView
      isFocused
      onScan={code => {
        setValue('giftCardCode', toGiftCardCode(code), { shouldDirty: true, shouldTouch: true });
        goBack();
        // The field can be validated once it is on screen again.
        setTimeout(() => trigger('giftCardCode'), 100);
      }}
      header={text(EConfigurableText.AmGiftCardScanCardInstructionsHeader)}
      body={text(EConfigurableText.AmGiftCardScanCardInstructionsBody)}
      exit={{ label: 'Cancel', onPress: goBack }}
    />
  );
}
