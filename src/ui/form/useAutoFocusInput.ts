import { createRef, useState } from 'react';
import type { TextInput } from 'react-native';

/** Handles for so many inputs, and a way to move the focus from one to another. */
export function useAutoFocusInput(count: number) {
  const [inputs] = useState(() => Array.from({ length: count }, () => createRef<TextInput>()));
  return { inputs, focusOn: (index: number) => inputs[index]?.current?.focus() };
}
