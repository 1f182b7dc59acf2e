import { Picker } from '@react-native-picker/picker';
import { useImperativeHandle, useState } from 'react';
import { Button, Modal, Pressable, StyleSheet, View } from 'react-native';
import { ListPickerField } from './ListPickerField';
import { findItemIndex, type ListPickerProps } from './ListPickerProps';

/** On iOS: a wheel that slides in from below. It stands on an item at once, so only "Done" chooses. */
export function ListPicker<Value>({ ref, ...props }: ListPickerProps<Value>) {
  const { items, onChange, disabled, onOpen, onClose, onDone, accessibilityLabel } = props;
  const chosen = findItemIndex(props);
  const [isOpen, setIsOpen] = useState(false);
  const [turnedTo, setTurnedTo] = useState(0);

  const open = () => {
    if (disabled || isOpen) return;
    setTurnedTo(Math.max(chosen, 0));
    setIsOpen(true);
    onOpen?.();
  };
  const close = () => {
    setIsOpen(false);
    onClose?.();
  };
  const choose = () => {
    const item = items[turnedTo];
    if (item && turnedTo !== chosen) onChange(item.value);
    close();
    onDone?.();
  };
  useImperativeHandle(ref, () => ({ open }));

  return (
    <>
      <ListPickerField {...props} isOpen={isOpen} onPress={open} />
      <Modal visible={isOpen} transparent animationType="slide" onRequestClose={close} supportedOrientations={ALL}>
        <Pressable role="button" accessibilityLabel="Close" onPress={close} style={styles.outside} />
        <View style={styles.bar}>
          <Button title="Done" onPress={choose} />
        </View>
        <Picker
          accessibilityLabel={accessibilityLabel}
          selectedValue={turnedTo}
          onValueChange={setTurnedTo}
          style={styles.wheel}
          itemStyle={styles.item}
        >
          {items.map((item, index) => (
            <Picker.Item key={String(item.value)} label={item.label} value={index} color={item.color} />
          ))}
        </Picker>
      </Modal>
    </>
  );
}

const ALL = ['portrait', 'portrait-upside-down', 'landscape'] as const satisfies string[];

const styles = StyleSheet.create({
  outside: { flex: 1 },
  bar: { alignItems: 'flex-end', padding: 4, backgroundColor: '#EFF1F2' },
  wheel: { backgroundColor: '#D0D4DA' },
  item: { color: 'black' },
});
