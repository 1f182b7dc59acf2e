import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect } from 'react';
import type { DatePickerDialogProps } from './DatePickerDialogProps';

export function DatePickerDialog({ value, mode, minimumDate, maximumDate, onAnswer }: DatePickerDialogProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: an open dialog takes no changes; it would open anew
  useEffect(() => {
    DateTimePickerAndroid.open({
      value,
      mode,
      minimumDate,
      maximumDate,
      onValueChange: (_, date) => onAnswer(date),
      onDismiss: () => onAnswer(),
    });
    return () => {
      void DateTimePickerAndroid.dismiss(mode);
    };
  }, []);

  return null;
}
