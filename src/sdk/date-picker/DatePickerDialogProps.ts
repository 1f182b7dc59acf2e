export type DatePickerMode = 'date' | 'time';

/** Shown while mounted. It answers once. */
export type DatePickerDialogProps = {
  value: Date;
  mode: DatePickerMode;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Gets the confirmed date, or nothing when the dialog was dismissed. */
  onAnswer: (date?: Date) => void;
  accessibilityLabel?: string;
};
