import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import { EkFormCurrencyInput } from '@/ui';

type TipFormProps = {
  infoText: string;
  /** In dollars. */
  maxTip?: number | null;
  inputPlaceholder: string;
};

export function TipForm({ infoText, maxTip, inputPlaceholder }: TipFormProps) {
  return (
    <View testID={TEST_IDS.TipSheet_View_Ancestor} style={{ width: '100%' }}>
      <View testID={TEST_IDS.TipSheet_View_Parent}>
        <EkFormCurrencyInput
          name="tipAmount"
          icon="currency-usd"
          label={inputPlaceholder}
          placeholder="0.00"
          infoText={infoText}
          rules={{ required: true, min: 1, max: maxTip || 99.99 }}
          useOnBottomSheet
        />
      </View>
    </View>
  );
}
