import type { EAttendantModeWizardOptionKey } from './EAttendantModeWizardOptionKey';

/** One button of the attendant wizard, as the tenant has set it up. */
export type AttendantWizardOption = {
  key: EAttendantModeWizardOptionKey;
  active: boolean;
  ordinal: number;
  button_text: string;
  /** Stands in for `button_text` while vehicles are detected automatically. */
  avd_button_text: string;
  /** "primary", "accent" or "white". */
  button_color: string;
};
