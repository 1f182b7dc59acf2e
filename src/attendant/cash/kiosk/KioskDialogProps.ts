import type { KioskCash } from './useKioskCash';

/** What all dialogs of the kiosk are given. */
export interface KioskDialogProps {
  kiosk: KioskCash;
  /** While the server is asked. */
  loading: boolean;
  onClose: () => void;
}
