import type { DatePickerMode } from './DatePickerDialogProps';

/** The day or the time, by this device's clock, as HTML inputs write it. */
export function toLocalText(date: Date, mode: DatePickerMode) {
  const parts =
    mode === 'date' ? [date.getFullYear(), date.getMonth() + 1, date.getDate()] : [date.getHours(), date.getMinutes()];
  return parts.map(part => String(part).padStart(2, '0')).join(mode === 'date' ? '-' : ':');
}

/** The moment `base` moved to the day or the time that the text gives; nothing when it gives none. */
export function readLocalDate(text: string, mode: DatePickerMode, base: Date) {
  const [first = Number.NaN, second = Number.NaN, day = Number.NaN] = text.split(/[-:]/).map(Number);
  const date = new Date(base);
  if (mode === 'date') date.setFullYear(first, second - 1, day);
  else date.setHours(first, second, 0, 0);
  return Number.isNaN(date.getTime()) ? undefined : date;
}
