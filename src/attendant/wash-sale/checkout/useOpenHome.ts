import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { getHomeScreen } from '@/attendant/sessions/sessionKinds';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';

/** Leads a sale that comes to nothing back to where it began. */
export function useOpenHome() {
  const { selectedTunnelSession } = useTunnelSessionsContext();
  const openInWizard = useOpenInWizard();
  return () => openInWizard(getHomeScreen(selectedTunnelSession));
}
