import type { ZudAction } from '@/ui';

/** The buttons that lead from one step to another. */
export const cancelAction = (onPress: () => void, disabled = false): ZudAction => ({
  label: 'Cancel',
  mode: 'secondary-action-outlined',
  onPress,
  disabled,
});

export const backAction = (onPress: () => void, disabled = false): ZudAction => ({
  label: 'Back',
  mode: 'secondary-action-outlined',
  iconLeft: 'chevron-left',
  onPress,
  disabled,
});

export const nextAction = (label: string, onPress: () => void, disabled = false): ZudAction => ({
  label,
  mode: 'principal-action',
  iconRight: 'chevron-right',
  onPress,
  disabled,
});
