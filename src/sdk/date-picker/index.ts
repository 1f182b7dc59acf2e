export { DatePickerDialog } from './DatePickerDialog';
export type { DatePickerDialogProps, DatePickerMode } from './DatePickerDialogProps';
