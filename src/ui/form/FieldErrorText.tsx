import type { ComponentProps } from 'react';
import { HelperText } from 'react-native-paper';

/** The error message below an older input. Screen readers say it when it comes. */
export function FieldErrorText(props: Omit<ComponentProps<typeof HelperText>, 'type'>) {
  return <HelperText accessibilityLiveRegion="polite" {...props} type="error" />;
}
