import { formatInputCurrency } from '@/common';
import { EkFormTextInput, type EkFormTextInputProps } from './EkFormTextInput';

/** The field holds the amount as it was typed, in dollars. */
export function EkFormCurrencyInput(props: EkFormTextInputProps) {
  return <EkFormTextInput keyboardType="decimal-pad" formatValue={formatInputCurrency} {...props} />;
}
