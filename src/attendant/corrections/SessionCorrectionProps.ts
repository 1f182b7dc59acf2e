import type { SessionVehicle } from '@/attendant/sessions/TunnelSession';

/** What the last steps of a correction know of the car's visit. */
export interface SessionCorrectionProps {
  tunnelSessionId: string;
  tunnelSessionVehicleData: SessionVehicle;
  /** Closes the dialog, once the new owner is known behind it. */
  onTransactionFinished: () => Promise<void>;
}
