export { ListPicker } from './ListPicker';
export type { ListPickerHandle, ListPickerItem, ListPickerProps } from './ListPickerProps';
