import { type Ref, useState } from 'react';
import { TextInput } from 'react-native';
import { useZudTheme } from '@/core';
import { readNumberPad } from '@/ui/inputs/readNumberPad';
import { NO_OUTLINE } from '@/ui/inputs/ZudTextInput';
import { useZudFontSize } from '@/ui/text/useZudFontSize';

type CounterInputProps = {
  inputRef?: Ref<TextInput>;
  quantityValue?: number | null;
  onChange: (quantity: number) => void;
  minQuantity?: number;
  maxQuantity?: number;
  disabled?: boolean;
  showError?: boolean;
  placeholder?: string;
  isInputFocused: boolean;
  setIsInputFocused: (isFocused: boolean) => void;
  accessibilityLabel?: string;
};

export function CounterInput({
  inputRef,
  quantityValue,
  onChange,
  minQuantity = 0,
  maxQuantity = Number.POSITIVE_INFINITY,
  disabled = false,
  showError = false,
  placeholder,
  isInputFocused,
  setIsInputFocused,
  accessibilityLabel = 'Quantity',
}: CounterInputProps) {
  const { colors } = useZudTheme();
  const quantity = quantityValue ?? 0;
  const [typed, setTyped] = useState({ text: '', whileQuantity: quantity });
  // What is typed stays in the field until it is left, or until a button changes the quantity meanwhile.
  const isTyping = isInputFocused && (typed.whileQuantity === quantity || Number(typed.text) === quantity);
  const text = isTyping ? typed.text : String(quantity);

  const type = (next: string) => {
    if (!/^\d*$/.test(next) || Number(next) > maxQuantity) return;
    setTyped({ text: next, whileQuantity: quantity });
    // An emptied field counts nothing, where that is allowed: not what stood in it before.
    if (Number(next) >= minQuantity) onChange(Number(next));
  };

  return (
    <TextInput
      ref={inputRef}
      accessibilityLabel={accessibilityLabel}
      aria-disabled={disabled}
      value={text}
      onChangeText={next => type(readNumberPad(next, 'numeric'))}
      onFocus={() => {
        setTyped({ text: String(quantity), whileQuantity: quantity });
        setIsInputFocused(true);
      }}
      onBlur={() => {
        setIsInputFocused(false);
        const allowed = Math.min(Math.max(Number(text), minQuantity), maxQuantity);
        if (text && Number(text) !== allowed) onChange(allowed);
      }}
      editable={!disabled}
      placeholder={placeholder}
      placeholderTextColor={colors.info}
      keyboardType="numeric"
      returnKeyType="done"
      selectTextOnFocus
      allowFontScaling={false}
      style={[useCounterInputStyles(), { color: disabled ? colors.info : showError ? colors.errorText : colors.black }]}
    />
  );
}

export function useCounterInputStyles() {
  const { fonts } = useZudTheme();
  const { fontSize, lineHeight } = useZudFontSize('body_md');
  return {
    ...fonts.regular,
    fontSize,
    lineHeight,
    height: lineHeight + 8,
    width: '100%',
    padding: 0,
    textAlign: 'center',
    ...NO_OUTLINE,
  } as const;
}
