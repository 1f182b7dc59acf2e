import type { TextInputProps } from 'react-native';

/** Number pads of some languages type signs of their own, which neither rules nor servers know: "٢٫٥" is 2.5. */
export function readNumberPad(typed: string, keyboardType: TextInputProps['keyboardType']) {
  if (!NUMBER_PADS.includes(keyboardType)) return typed;
  return typed
    .replace(/[\u0660-\u0669\u06f0-\u06f9]/g, digit => String(digit.charCodeAt(0) % 16))
    .replaceAll('\u066b', '.');
}

const NUMBER_PADS: TextInputProps['keyboardType'][] = ['number-pad', 'numeric', 'phone-pad', 'decimal-pad'];
