import ExteriorTunnelSessionEditStatusModal from '@/attendant/boards/status/ExteriorTunnelSessionEditStatusModal';
import { useExteriorSessionsContext } from '@/attendant/sessions/lists/ExteriorSessionsContext';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { ETunnelSessionStatusId } from '@/common';
import { ZudSpacer } from '@/ui';
import { AttendantWizardHomeScreenWrapper } from './AttendantWizardHomeScreenWrapper';
import { SessionOffer } from './SessionOffer';
import { WizardHomeContent } from './WizardHomeContent';

/** Where staff serve a car that is washed from outside, or whoever comes without one. */
export function ExteriorAttendantWizardHomeScreen() {
  const { refreshActiveExteriorSessions } = useTunnelSessionsContext();
  return (
    <AttendantWizardHomeScreenWrapper refreshSessions={refreshActiveExteriorSessions}>
      <AttendantWizardHomeScreenContent />
    </AttendantWizardHomeScreenWrapper>
  );
}

function AttendantWizardHomeScreenContent() {
  const { selectedTunnelSession, showRealTimeOfferBadge } = useTunnelSessionsContext();
  return (
    <>
      <WizardHomeContent
        wash={useExteriorSessionsContext()}
        activityId={selectedTunnelSession?.sessionData.activityId}
        getStatusLabel={({ sessionData }) => STATUS_LABELS[sessionData.statusId]}
        StatusModal={ExteriorTunnelSessionEditStatusModal}
        // The badge hangs over the upper corner.
        top={showRealTimeOfferBadge && <ZudSpacer height={7} />}
      />
      <SessionOffer />
    </>
  );
}

/** Where the car is, in fewer words than the lanes have. */
const STATUS_LABELS: Record<ETunnelSessionStatusId, string> = {
  [ETunnelSessionStatusId.OnSite]: 'On Site',
  [ETunnelSessionStatusId.PreGate]: 'Pre Gate',
  [ETunnelSessionStatusId.AtGate]: 'At Gate',
  [ETunnelSessionStatusId.ReadyForQueue]: 'At Gate',
  [ETunnelSessionStatusId.EnteringQueue]: 'In Queue',
  [ETunnelSessionStatusId.InQueue]: 'In Queue',
  [ETunnelSessionStatusId.PriorityInQueue]: 'In Queue',
  [ETunnelSessionStatusId.WashComplete]: 'Wash Complete',
  [ETunnelSessionStatusId.BailedOut]: 'Bailed Out',
  [ETunnelSessionStatusId.Finished]: 'Finished',
  [ETunnelSessionStatusId.Abandoned]: 'Abandoned',
};
