import { ExteriorSessionCarCard } from '@/attendant/boards/cards/ExteriorSessionCarCard';
import { isSameLane } from '@/attendant/sessions/isSameLane';
import { useExteriorSessionsContext } from '@/attendant/sessions/lists/ExteriorSessionsContext';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { useSessionActions } from '@/attendant/sessions/useSessionActions';
import { ELaneTypeId, EMobileUserActivityStatusId, ETunnelSessionStatusId, ETunnelSessionStatusLabel } from '@/common';
import { StatusCorrectionModal } from './StatusCorrectionModal';

const { AtGate, InQueue, PreGate, ReadyForQueue, WashComplete } = ETunnelSessionStatusId;

interface ExteriorTunnelSessionEditStatusModalProps {
  visible: boolean;
  onClose: () => void;
  selectedTunnelSession: TunnelSession;
}

export default function ExteriorTunnelSessionEditStatusModal({
  selectedTunnelSession,
  ...modal
}: ExteriorTunnelSessionEditStatusModalProps) {
  const { activeExteriorSessions } = useExteriorSessionsContext();
  const { correctStatus } = useSessionActions();
  const { id, activityId, activityStatusId, laneId, statusId } = selectedTunnelSession.sessionData;
  const waitsForWash = !!activityId && activityStatusId !== EMobileUserActivityStatusId.Finished;

  return (
    <StatusCorrectionModal<ETunnelSessionStatusId>
      {...modal}
      selectedTunnelSession={selectedTunnelSession}
      present={{ statusId: isAtGate(statusId) ? AtGate : statusId, laneId }}
      statusOptions={waitsForWash ? [...BEFORE_WASH, ...WITH_WASH] : BEFORE_WASH}
      laneTypes={GATE_LANES}
      statusesWithLane={[AtGate]}
      findOtherCar={place =>
        place.laneId && place.statusId === AtGate
          ? activeExteriorSessions?.find(
              ({ sessionData }) =>
                sessionData.id !== id && isSameLane(sessionData.laneId, place.laneId) && isAtGate(sessionData.statusId),
            )
          : undefined
      }
      otherCarGoesTo={ETunnelSessionStatusLabel.PreGate}
      getLaneName={({ sessionData }) => sessionData.laneName}
      renderSessionCard={(session, cardState) => (
        <ExteriorSessionCarCard tunnelSession={session} cardState={cardState} />
      )}
      correct={place => correctStatus(place.statusId, place.laneId)}
    />
  );
}

/** A car that may go into the queue still stands at its gate. */
const isAtGate = (statusId: ETunnelSessionStatusId) => statusId === AtGate || statusId === ReadyForQueue;

const GATE_LANES = [ELaneTypeId.Primary, ELaneTypeId.Secondary];

const BEFORE_WASH = [
  { label: ETunnelSessionStatusLabel.PreGate, value: PreGate },
  { label: ETunnelSessionStatusLabel.AtGate, value: AtGate },
];
const WITH_WASH = [
  { label: ETunnelSessionStatusLabel.InQueue, value: InQueue },
  { label: ETunnelSessionStatusLabel.WashComplete, value: WashComplete },
];
