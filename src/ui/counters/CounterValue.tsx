import { useRef, useState } from 'react';
import { Pressable, type TextInput } from 'react-native';
import { keepKeyboard } from '@/ui/keyboard/dismissKeyboard';
import type { ZudText } from '@/ui/text/ZudText';
import { CounterInput } from './CounterInput';
import type { ZudCounterLayoutProps } from './ZudCounterLayoutProps';

type CounterValueProps = ZudCounterLayoutProps & { Text: typeof ZudText.BodyMd };

export function CounterValue({
  Text,
  quantity,
  onQuantityChange,
  preventDirectInput = false,
  inputPlaceholder,
  ...props
}: CounterValueProps) {
  const [isInputFocused, setIsInputFocused] = useState(false);
  const input = useRef<TextInput>(null);

  if (preventDirectInput) {
    return (
      <Text color="black" fontWeight="bold" align="center" accessibilityLiveRegion="polite">
        {quantity ?? 0}
      </Text>
    );
  }
  return (
    // Only makes the field easier to hit: screen readers find the field itself.
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => input.current?.focus()}
      onTouchStart={keepKeyboard}
      style={{ width: 56, maxWidth: '100%', flexShrink: 1 }}
    >
      <CounterInput
        {...props}
        inputRef={input}
        quantityValue={quantity}
        onChange={onQuantityChange}
        placeholder={inputPlaceholder}
        isInputFocused={isInputFocused}
        setIsInputFocused={setIsInputFocused}
      />
    </Pressable>
  );
}
