import { InteriorSessionCarCard } from '@/attendant/boards/interior/InteriorSessionCarCard';
import { isSameLane } from '@/attendant/sessions/isSameLane';
import { useInteriorSessionsContext } from '@/attendant/sessions/lists/InteriorSessionsContext';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { useSessionActions } from '@/attendant/sessions/useSessionActions';
import { EInteriorServiceTunnelSessionStatusId, EInteriorServiceTunnelSessionStatusLabel, ELaneTypeId } from '@/common';
import { StatusCorrectionModal } from './StatusCorrectionModal';

const { AtLoadingBelt, Completed, InProgress, Pending } = EInteriorServiceTunnelSessionStatusId;

interface InteriorTunnelSessionEditStatusModalProps {
  visible: boolean;
  onClose: () => void;
  selectedTunnelSession: TunnelSession;
  /** What is chosen at first, in place of the present status. */
  defaultStatus?: EInteriorServiceTunnelSessionStatusId;
}

export default function InteriorTunnelSessionEditStatusModal({
  selectedTunnelSession,
  ...modal
}: InteriorTunnelSessionEditStatusModalProps) {
  const { activeInteriorSessions } = useInteriorSessionsContext();
  const { correctInteriorStatus } = useSessionActions();
  const { id, interiorActivityId, interiorLaneId, interiorServiceStatusId } = selectedTunnelSession.sessionData;

  return (
    <StatusCorrectionModal<EInteriorServiceTunnelSessionStatusId>
      {...modal}
      selectedTunnelSession={selectedTunnelSession}
      present={{ statusId: interiorServiceStatusId, laneId: interiorLaneId }}
      statusOptions={interiorActivityId ? [...UNPAID, ...PAID] : UNPAID}
      laneTypes={[ELaneTypeId.InteriorConveyor]}
      statusesWithLane={[AtLoadingBelt, InProgress]}
      findOtherCar={place =>
        place.laneId && place.statusId === AtLoadingBelt
          ? activeInteriorSessions?.find(
              ({ sessionData }) =>
                sessionData.id !== id &&
                isSameLane(sessionData.interiorLaneId, place.laneId) &&
                sessionData.interiorServiceStatusId === AtLoadingBelt,
            )
          : undefined
      }
      otherCarGoesTo={EInteriorServiceTunnelSessionStatusLabel.Pending}
      getLaneName={({ sessionData }) => sessionData.interiorLaneName}
      renderSessionCard={(session, cardState) => <InteriorSessionCarCard session={session} cardState={cardState} />}
      correct={place => correctInteriorStatus(id, place.statusId, place.laneId)}
    />
  );
}

const UNPAID = [
  { label: EInteriorServiceTunnelSessionStatusLabel.Pending, value: Pending },
  { label: EInteriorServiceTunnelSessionStatusLabel.AtLoadingBelt, value: AtLoadingBelt },
];
const PAID = [
  { label: EInteriorServiceTunnelSessionStatusLabel.InProgress, value: InProgress },
  { label: EInteriorServiceTunnelSessionStatusLabel.Completed, value: Completed },
];
