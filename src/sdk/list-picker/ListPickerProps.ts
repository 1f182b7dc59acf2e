import type { Ref } from 'react';
import type { TextStyle } from 'react-native';

export type ListPickerProps<Value> = {
  ref?: Ref<ListPickerHandle>;
  items: readonly ListPickerItem<Value>[];
  /** A value that no item has shows an empty field. */
  value: Value;
  onChange: (value: Value) => void;
  disabled?: boolean;
  onOpen?: () => void;
  onClose?: () => void;
  /** iOS only: the list's "Done" button was pressed. */
  onDone?: () => void;
  accessibilityLabel?: string;
  testID?: string;
  /** Of the field's text and area. */
  style?: TextStyle;
};

export type ListPickerItem<Value> = {
  label: string;
  value: Value;
  /** Of the item in the opened list. */
  color?: string;
};

export type ListPickerHandle = { open: () => void };

export function findItemIndex<Value>({ items, value }: Pick<ListPickerProps<Value>, 'items' | 'value'>) {
  return items.findIndex(item => item.value === value);
}
