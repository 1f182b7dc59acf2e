import { useLayoutEffect, useRef } from 'react';
import type { DatePickerDialogProps } from './DatePickerDialogProps';
import { readLocalDate, toLocalText } from './localDateText';

export function DatePickerDialog(props: DatePickerDialogProps) {
  const { value, mode, minimumDate, maximumDate, onAnswer, accessibilityLabel } = props;
  const dialog = useRef<HTMLDialogElement>(null);
  const input = useRef<HTMLInputElement>(null);
  const textOf = (date?: Date) => date && toLocalText(date, mode);

  // Closing it while it is still in the page gives the focus back to the field.
  useLayoutEffect(() => {
    const element = dialog.current;
    element?.showModal();
    return () => element?.close();
  }, []);

  return (
    <dialog
      ref={dialog}
      aria-label={accessibilityLabel}
      onCancel={() => onAnswer()}
      style={{ border: 'none', borderRadius: 12 }}
    >
      <form
        onSubmit={event => {
          event.preventDefault();
          onAnswer(readLocalDate(input.current?.value ?? '', mode, value));
        }}
        style={{ display: 'flex', flexDirection: 'column', gap: 16, font: '16px sans-serif' }}
      >
        <input
          ref={input}
          type={mode}
          aria-label={accessibilityLabel}
          required
          defaultValue={textOf(value)}
          min={textOf(minimumDate)}
          max={textOf(maximumDate)}
          style={{ font: 'inherit', padding: 8 }}
        />
        <div style={{ display: 'flex', justifyContent: 'flex-end', gap: 16 }}>
          <input type="button" value="Cancel" onClick={() => onAnswer()} style={BUTTON} />
          <input type="submit" value="Done" style={BUTTON} />
        </div>
      </form>
    </dialog>
  );
}

const BUTTON = { font: 'inherit', padding: 8 };
