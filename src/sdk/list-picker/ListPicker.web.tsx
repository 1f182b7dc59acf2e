import { type CSSProperties, useImperativeHandle, useRef } from 'react';
import { findItemIndex, type ListPickerProps } from './ListPickerProps';

/** The browser's own list, which keyboards and screen readers know. */
export function ListPicker<Value>({ ref, ...props }: ListPickerProps<Value>) {
  const { items, onChange, disabled, onOpen, onClose, accessibilityLabel, testID, style } = props;
  const chosen = findItemIndex(props);
  const select = useRef<HTMLSelectElement>(null);

  useImperativeHandle(ref, () => ({
    open: () => {
      if (disabled) return;
      select.current?.focus();
      select.current?.showPicker?.();
    },
  }));

  return (
    <select
      ref={select}
      aria-label={accessibilityLabel}
      data-testid={testID}
      disabled={disabled}
      value={chosen}
      onChange={event => {
        const item = items[Number(event.target.value)];
        if (item) onChange(item.value);
      }}
      onFocus={onOpen}
      onBlur={onClose}
      // A line height without a unit would be a multiple of the text's size here.
      style={{ ...FIELD, ...(style as CSSProperties), lineHeight: 'normal' }}
    >
      {chosen < 0 && <option value={-1} disabled hidden />}
      {items.map((item, index) => (
        <option key={String(item.value)} value={index} style={{ color: item.color }}>
          {item.label}
        </option>
      ))}
    </select>
  );
}

const FIELD: CSSProperties = {
  appearance: 'none',
  width: '100%',
  margin: 0,
  padding: 0,
  border: 'none',
  outline: 'none',
  background: 'transparent',
  textOverflow: 'ellipsis',
};
