import NativeWheel from '@react-native-picker/picker/js/RNCPickerNativeComponent';
import { useImperativeHandle, useRef, useState } from 'react';
import { Button, Modal, Pressable, processColor, StyleSheet, View } from 'react-native';
import { ListPickerField } from './ListPickerField';
import { findItemIndex, type ListPickerProps } from './ListPickerProps';

/** On iOS: a wheel that slides in from below. It stands on an item at once, so only "Done" chooses. */
export function ListPicker<Value>({ ref, ...props }: ListPickerProps<Value>) {
  const { items, onChange, disabled, onOpen, onClose, onDone, accessibilityLabel } = props;
  const chosen = findItemIndex(props);
  const [isOpen, setIsOpen] = useState(false);
  const [start, setStart] = useState(0);
  const turnedTo = useRef(0);

  const open = () => {
    if (disabled || isOpen) return;
    turnedTo.current = Math.max(chosen, 0);
    setStart(turnedTo.current);
    setIsOpen(true);
    onOpen?.();
  };
  const close = () => {
    setIsOpen(false);
    onClose?.();
  };
  const choose = () => {
    const item = items[turnedTo.current];
    if (item && turnedTo.current !== chosen) onChange(item.value);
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
        {/* The library's own `Picker` tells the wheel after each turn where it stands. The wheel then draws all its rows
            anew, and a touch at that moment can crash the app. */}
        <NativeWheel
          accessibilityLabel={accessibilityLabel}
          items={items.map(({ label, color }, value) => ({ label, value, textColor: processColor(color) }))}
          selectedIndex={start}
          onChange={({ nativeEvent }) => {
            turnedTo.current = nativeEvent.newIndex;
          }}
          numberOfLines={1}
          color="black"
          style={styles.wheel}
        />
      </Modal>
    </>
  );
}

const ALL = ['portrait', 'portrait-upside-down', 'landscape'] as const satisfies string[];

const styles = StyleSheet.create({
  outside: { flex: 1 },
  bar: { alignItems: 'flex-end', padding: 4, backgroundColor: '#EFF1F2' },
  wheel: { height: 216, backgroundColor: '#D0D4DA' },
});
