import type { EAttendantModeWizardOptionKey } from '@/common';

/** One of the tiles under the cards of a selected car. */
export interface SessionButton {
  key: EAttendantModeWizardOptionKey;
  label: string;
  mode: 'accent' | 'white';
  /** Those that aren't are left out. */
  active: boolean;
  disabled?: boolean;
  helperText?: string;
  onPress: () => unknown;
}
