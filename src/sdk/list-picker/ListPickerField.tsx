import { Pressable, Text } from 'react-native';
import { findItemIndex, type ListPickerProps } from './ListPickerProps';

type ListPickerFieldProps<Value> = ListPickerProps<Value> & { isOpen?: boolean; onPress: () => void };

/** Shows the chosen item's label. */
export function ListPickerField<Value>({ isOpen, onPress, ...picker }: ListPickerFieldProps<Value>) {
  const label = picker.items[findItemIndex(picker)]?.label ?? '';

  return (
    <Pressable
      testID={picker.testID}
      role="combobox"
      accessibilityLabel={picker.accessibilityLabel}
      accessibilityValue={{ text: label }}
      aria-expanded={isOpen}
      aria-disabled={picker.disabled}
      disabled={picker.disabled}
      onPress={onPress}
      style={{ width: '100%', justifyContent: 'center' }}
    >
      <Text allowFontScaling={false} numberOfLines={1} style={[{ textAlignVertical: 'center' }, picker.style]}>
        {label}
      </Text>
    </Pressable>
  );
}
