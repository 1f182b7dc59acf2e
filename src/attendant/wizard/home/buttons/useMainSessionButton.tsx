import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { ZudButtonWide } from '@/ui';
import { isMainButton } from './SessionButton';
import { useAttendantWizardOptions } from './useAttendantWizardOptions';

/** What most cars come for. It stays in view below all that there is to know of car and customer. */
export function useMainSessionButton(isInteriorSession: boolean) {
  const { selectedTunnelSession, isSelectedSessionAwaited } = useTunnelSessionsContext();
  const { impersonationComplete } = useUserContextAttendantApp();
  const { sessionButtonsByUserType, loading } = useAttendantWizardOptions({ isInteriorSession });
  if (!selectedTunnelSession || isSelectedSessionAwaited || !impersonationComplete || loading) return undefined;

  const button = sessionButtonsByUserType.find(isMainButton);
  return button && <ZudButtonWide label={button.label} disabled={button.disabled} onPress={button.onPress} />;
}
