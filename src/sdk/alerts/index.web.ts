import type { AlertButton } from './AlertButton';

export type { AlertButton };

/** The browser's own dialogs have "OK" and "Cancel" only: "OK" stands for the first button that doesn't cancel. */
export function showAlert(title: string, message?: string, buttons: AlertButton[] = []) {
  const text = [title, message].filter(Boolean).join('\n\n');
  const cancel = buttons.find(button => button.style === 'cancel');
  const accept = buttons.find(button => button !== cancel);

  if (buttons.length < 2) {
    window.alert(text);
    buttons[0]?.onPress?.();
  } else if (window.confirm(text)) accept?.onPress?.();
  else cancel?.onPress?.();
}
