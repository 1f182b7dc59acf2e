import InteriorTunnelSessionEditStatusModal from '@/attendant/boards/status/InteriorTunnelSessionEditStatusModal';
import { useInteriorSessionsContext } from '@/attendant/sessions/lists/InteriorSessionsContext';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { EInteriorServiceTunnelSessionStatusId, EInteriorServiceTunnelSessionStatusLabel } from '@/common';
import { AttendantWizardHomeScreenWrapper } from './AttendantWizardHomeScreenWrapper';
import { WizardHomeContent } from './WizardHomeContent';

/** Where staff serve a car that is cleaned inside. */
export function InteriorAttendantWizardHomeScreen() {
  const { refreshInteriorSessions } = useTunnelSessionsContext();
  return (
    <AttendantWizardHomeScreenWrapper isInteriorSession refreshSessions={refreshInteriorSessions}>
      <InteriorAttendantWizardHomeScreenContent />
    </AttendantWizardHomeScreenWrapper>
  );
}

function InteriorAttendantWizardHomeScreenContent() {
  const { selectedTunnelSession } = useTunnelSessionsContext();
  return (
    <WizardHomeContent
      isInteriorSession
      wash={useInteriorSessionsContext()}
      activityId={selectedTunnelSession?.sessionData.interiorActivityId}
      getStatusLabel={getStatusLabel}
      StatusModal={InteriorTunnelSessionEditStatusModal}
    />
  );
}

function getStatusLabel({ sessionData }: TunnelSession) {
  const name = EInteriorServiceTunnelSessionStatusId[sessionData.interiorServiceStatusId];
  if (!name) throw new Error('Status not supported');
  return EInteriorServiceTunnelSessionStatusLabel[name as keyof typeof EInteriorServiceTunnelSessionStatusLabel];
}
