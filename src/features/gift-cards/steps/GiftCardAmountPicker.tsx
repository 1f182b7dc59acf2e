import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { formatInputCurrency } from '@/common';
import { useBrandingContext, useOnChange } from '@/core';
import { ZudContainer, ZudFormTextInput, ZudSelectableButton, ZudText } from '@/ui';
import { EPriceOptions, getFirstOption, getPresets } from './giftCardPresets';

type GiftCardAmountPickerProps = {
  /** Gets dollars, 0 while there is no amount. */
  setAmount: (dollars: number) => void;
  /** What was chosen before, in dollars. */
  defaultAmount?: number;
};

/** The value of a gift card. It stands in a form, which can't be submitted without an amount. */
export function GiftCardAmountPicker({ setAmount, defaultAmount }: GiftCardAmountPickerProps) {
  const { info } = useBrandingContext();
  const maximum = info?.gift_card_max__c || undefined;
  const presets = getPresets(maximum);
  const { width, fontScale } = useWindowDimensions();
  const [option, setOption] = useState(() => getFirstOption(presets, defaultAmount));
  const isOther = option === EPriceOptions.OTHER;
  const [otherAmount, setOtherAmount] = useState(isOther && defaultAmount ? String(defaultAmount) : undefined);

  useOnChange(() => {
    if (!defaultAmount && presets[0]) setAmount(presets[0].amount);
  }, []);

  return (
    <ZudContainer gap={4}>
      <ZudText.BodyLg fontWeight="bold" color="black" role="heading">
        Gift Amount
      </ZudText.BodyLg>
      <ZudContainer gap={2} columnsConfig={{ numColumns: width < ROOM_FOR_ALL * fontScale ? 2 : presets.length }}>
        {presets.map(preset => (
          <ZudSelectableButton
            key={preset.option}
            label={preset.label}
            isSelected={preset.option === option}
            onPress={() => {
              setOption(preset.option);
              setOtherAmount(undefined);
              setAmount(preset.amount);
            }}
          />
        ))}
      </ZudContainer>
      <ZudContainer flexDirection="row" gap={2}>
        <ZudContainer flex={1}>
          <ZudSelectableButton label="other" isSelected={isOther} onPress={() => setOption(EPriceOptions.OTHER)} />
        </ZudContainer>
        <ZudContainer flex={2}>
          <ZudFormTextInput
            name="otherAmount"
            accessibilityLabel="Other amount"
            iconLeft={{ name: 'currency-usd' }}
            keyboardType="decimal-pad"
            formatValue={formatInputCurrency}
            // Another default with each choice clears the field, or asks for an amount.
            defaultValue={isOther ? otherAmount : ''}
            rules={{ required: isOther, min: 1, max: maximum }}
            onFocus={() => setOption(EPriceOptions.OTHER)}
            onChangeText={text => {
              setOption(EPriceOptions.OTHER);
              setOtherAmount(text);
              setAmount(Number(text));
            }}
          />
        </ZudContainer>
      </ZudContainer>
      {!!maximum && (
        <ZudText.BodySm color="info" align="center">
          Maximum Amount: ${maximum}
        </ZudText.BodySm>
      )}
    </ZudContainer>
  );
}

/** In a narrower window the longest amount would break in its button, if all stood in one row. */
const ROOM_FOR_ALL = 384;
