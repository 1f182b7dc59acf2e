import type { TunnelSession } from '@/attendant/sessions/TunnelSession';

interface EditCustomerDetailsModalProps {
  tunnelSession: TunnelSession;
  visible: boolean;
  onCancel: () => void;
}

/** Puts another customer into a car. Nothing of it is here yet. */
export function EditCustomerDetailsModal(_: EditCustomerDetailsModalProps) {
  return null;
}
