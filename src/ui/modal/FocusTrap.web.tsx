import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { FocusTrapProps } from './FocusTrap';

/** Takes the focus into a dialog, keeps it there and gives it back. */
export function FocusTrap({ isActive = true, onEscape, children }: FocusTrapProps) {
  const place = useRef<View>(null);
  const leave = useEffectEvent(() => onEscape?.());

  useEffect(() => {
    const dialog = place.current;
    if (!isActive || !(dialog instanceof HTMLElement)) {
      return;
    }
    const opener = document.activeElement;
    openDialogs.push(dialog);
    if (!dialog.contains(opener)) {
      getStops(dialog)[0]?.focus({ preventScroll: true });
    }

    const handleKey = (event: KeyboardEvent) => {
      if (openDialogs.at(-1) !== dialog) {
        return;
      }
      if (event.key === 'Escape') {
        leave();
      } else if (event.key === 'Tab') {
        keepInside(dialog, event);
      }
    };
    // Text fields keep their keys from those who listen later.
    document.addEventListener('keydown', handleKey, { capture: true });

    return () => {
      document.removeEventListener('keydown', handleKey, { capture: true });
      openDialogs.splice(openDialogs.indexOf(dialog), 1);
      if (opener instanceof HTMLElement) {
        opener.focus({ preventScroll: true });
      }
    };
  }, [isActive]);

  return (
    <View ref={place} style={{ display: 'contents' }}>
      {children}
    </View>
  );
}

/** Only the last one opened heeds the keyboard. */
const openDialogs: HTMLElement[] = [];

function keepInside(dialog: HTMLElement, event: KeyboardEvent) {
  const stops = getStops(dialog);
  const [first, last] = event.shiftKey ? [stops.at(-1), stops[0]] : [stops[0], stops.at(-1)];
  if (document.activeElement === last || !dialog.contains(document.activeElement)) {
    event.preventDefault();
    first?.focus();
  }
}

const getStops = (dialog: HTMLElement) =>
  [...dialog.querySelectorAll<HTMLElement>('a[href], button, input, select, textarea, [tabindex]')].filter(
    element => element.tabIndex >= 0 && !element.matches(':disabled') && element.checkVisibility(),
  );
