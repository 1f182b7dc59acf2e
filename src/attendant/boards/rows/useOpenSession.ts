import { useServed } from '@/attendant/acting-for/ServedContext';
import type { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useToRef } from '@/core';

/** Serves the customer of a car. It stays the same function: with another one a board would draw all its cars anew. */
export function useOpenSession(home: EAttendantWizardScreens.Home | EAttendantWizardScreens.InteriorHome) {
  const { navigate } = useAttendantWizardNavigation();
  const { setSelectedTunnelSessionId } = useTunnelSessionsContext();
  const { getServed } = useServed();
  const latest = useToRef(({ sessionData }: TunnelSession) => {
    setSelectedTunnelSessionId(sessionData.id);
    navigate(home, { washCompleteData: undefined, showSessionStatusPicker: false, sale: getServed().sale });
  });

  return (session: TunnelSession) => latest.current(session);
}
