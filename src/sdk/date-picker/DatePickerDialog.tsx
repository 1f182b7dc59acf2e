import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Button, Modal, Pressable, StyleSheet, View } from 'react-native';
import type { DatePickerDialogProps } from './DatePickerDialogProps';

/** iOS has a picker but no dialog for it. */
export function DatePickerDialog({
  value,
  mode,
  minimumDate,
  maximumDate,
  onAnswer,
  accessibilityLabel,
}: DatePickerDialogProps) {
  const [date, setDate] = useState(value);

  return (
    <Modal transparent animationType="fade" onRequestClose={() => onAnswer()} supportedOrientations={ALL}>
      <View style={styles.screen}>
        <Pressable
          role="button"
          accessibilityLabel="Close"
          onPress={() => onAnswer()}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.dialog}>
          <DateTimePicker
            accessibilityLabel={accessibilityLabel}
            value={date}
            mode={mode}
            display={mode === 'date' ? 'inline' : 'spinner'}
            themeVariant="light"
            minimumDate={minimumDate}
            maximumDate={maximumDate}
            onValueChange={(_, changed) => setDate(changed)}
          />
          <View style={styles.buttons}>
            <Button title="Cancel" onPress={() => onAnswer()} />
            <Button title="Done" onPress={() => onAnswer(date)} />
          </View>
        </View>
      </View>
    </Modal>
  );
}

const ALL = ['portrait', 'portrait-upside-down', 'landscape'] as const satisfies string[];

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  dialog: { width: '90%', maxWidth: 360, padding: 12, borderRadius: 12, backgroundColor: 'white' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 16 },
});
