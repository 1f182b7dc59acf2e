import { Picker } from '@react-native-picker/picker';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListPickerField } from './ListPickerField';
import { findItemIndex, type ListPickerProps } from './ListPickerProps';

/** The system's own list dialog, opened by a field of the app's look: the system's field lies unseen behind it. */
export function ListPicker<Value>({ ref, ...props }: ListPickerProps<Value>) {
  const { items, onChange, disabled, onOpen, onClose, accessibilityLabel } = props;
  const chosen = findItemIndex(props);
  const picker = useRef<Picker<number>>(null);

  const open = () => {
    if (!disabled) picker.current?.focus();
  };
  useImperativeHandle(ref, () => ({ open }));

  return (
    <View style={styles.container}>
      <View style={styles.unseen} importantForAccessibility="no-hide-descendants">
        <Picker
          ref={picker}
          mode="dialog"
          prompt={accessibilityLabel}
          enabled={!disabled}
          selectedValue={chosen}
          // The dialog also reports the item that it starts with.
          onValueChange={index => {
            const item = items[index];
            if (item && index !== chosen) onChange(item.value);
          }}
          onFocus={onOpen}
          onBlur={onClose}
        >
          {/* The dialog takes its first item for chosen when none is, and a press on that would change nothing. */}
          {chosen < 0 && <Picker.Item label="" value={-1} enabled={false} />}
          {items.map((item, index) => (
            <Picker.Item key={String(item.value)} label={item.label} value={index} color={item.color} />
          ))}
        </Picker>
      </View>
      <ListPickerField {...props} onPress={open} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '100%', justifyContent: 'center' },
  unseen: { ...StyleSheet.absoluteFill, opacity: 0, pointerEvents: 'none', overflow: 'hidden' },
});
