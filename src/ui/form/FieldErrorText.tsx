import type { ComponentProps } from 'react';
import { HelperText } from 'react-native-paper';
import { useZudTheme } from '@/core';

/** The error message below an older input. Screen readers say it when it comes. */
export function FieldErrorText({ style, ...props }: Omit<ComponentProps<typeof HelperText>, 'type'>) {
  const { colors } = useZudTheme();
  return (
    <HelperText accessibilityLiveRegion="polite" {...props} type="error" style={[{ color: colors.errorText }, style]} />
  );
}
