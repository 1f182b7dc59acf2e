import type { EAttendantModeWizardOptionKey } from '@/common';

/** What can be done for a selected car: a tile under its cards. */
export interface SessionButton {
  key: EAttendantModeWizardOptionKey;
  label: string;
  mode: 'accent' | 'white';
  /** Buttons that aren't active are left out. */
  active: boolean;
  disabled?: boolean;
  helperText?: string;
  onPress: () => unknown;
}

/** The one that stays in view. */
export const isMainButton = ({ mode }: SessionButton) => mode === 'accent';
