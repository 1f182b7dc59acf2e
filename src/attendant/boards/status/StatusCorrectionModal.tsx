import { type ReactNode, useState } from 'react';
import type { CardState } from '@/attendant/boards/cards/SessionCarCard';
import { isSameLane } from '@/attendant/sessions/isSameLane';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { useActiveLanes } from '@/attendant/sessions/useActiveLanes';
import type { ELaneTypeId } from '@/common';
import { useAction } from '@/ui';
import { EditStatusModal } from './EditStatusModal';
import { MultipleVehiclesAtGateContent } from './MultipleVehiclesAtGateContent';
import { SelectStatusContent } from './SelectStatusContent';

/** Where a car stands. */
interface Place<Status> {
  statusId: Status;
  laneId?: string | null;
}

interface StatusCorrectionModalProps<Status extends number> {
  visible: boolean;
  onClose: () => void;
  selectedTunnelSession: TunnelSession;
  /** Where the car stands at present. */
  present: Place<Status>;
  /** What is chosen at first, if not the present status. */
  defaultStatus?: Status;
  statusOptions: { label: string; value: Status }[];
  laneTypes: readonly ELaneTypeId[];
  /** The statuses in which a car stands on a lane of its own choice. */
  statusesWithLane: readonly Status[];
  /** The car that stands there already, where there is only room for one. */
  findOtherCar: (place: Place<Status>) => TunnelSession | undefined;
  /** Where the other car goes, and what its lane is called until then. */
  otherCarGoesTo: string;
  getLaneName: (session: TunnelSession) => string | null | undefined;
  renderSessionCard: (session: TunnelSession, cardState?: CardState) => ReactNode;
  correct: (place: Place<Status>) => Promise<unknown>;
}

/** Lets staff say where a car really stands. It's made anew each time that it opens. */
export function StatusCorrectionModal<Status extends number>({
  visible,
  onClose,
  selectedTunnelSession,
  present,
  defaultStatus,
  statusOptions,
  laneTypes,
  statusesWithLane,
  findOtherCar,
  otherCarGoesTo,
  getLaneName,
  renderSessionCard,
  correct,
}: StatusCorrectionModalProps<Status>) {
  const lanes = useActiveLanes(laneTypes);
  const [place, setPlace] = useState<Place<Status>>({ ...present, statusId: defaultStatus ?? present.statusId });
  const [askedAbout, setAskedAbout] = useState<string>();
  const [isReallyThere, setIsReallyThere] = useState(true);

  const hasLane = statusesWithLane.includes(place.statusId);
  const isUnchanged = place.statusId === present.statusId && (!hasLane || isSameLane(place.laneId, present.laneId));
  const otherCar = findOtherCar(place);
  const isAsking = !!otherCar && otherCar.sessionData.id === askedAbout;

  const send = useAction(async () => {
    await correct(place);
    onClose();
  });
  const confirm = () => {
    if (isUnchanged || (isAsking && !isReallyThere)) onClose();
    else if (otherCar && !isAsking) setAskedAbout(otherCar.sessionData.id);
    else return send.run();
  };

  return (
    <EditStatusModal
      visible={visible}
      onClose={onClose}
      showMultipleVehiclesAtGateWarning={isAsking}
      statusChangeLoading={send.isBusy}
      onPressConfirm={confirm}
    >
      {isAsking ? (
        <MultipleVehiclesAtGateContent
          selectedTunnelSession={selectedTunnelSession}
          sessionAlreadyAtGate={otherCar}
          currentVehicleSelected={isReallyThere}
          setCurrentVehicleSelected={setIsReallyThere}
          renderSessionCard={(session, isHighlighted) =>
            renderSessionCard(session, isHighlighted ? 'accent' : undefined)
          }
          laneName={getLaneName(otherCar)}
          preGateStatusLabel={otherCarGoesTo}
        />
      ) : (
        <SelectStatusContent
          statusId={place.statusId}
          setStatusId={statusId => setPlace({ ...place, statusId })}
          statusOptions={statusOptions}
          laneId={place.laneId}
          setLaneId={laneId => setPlace({ ...place, laneId })}
          lanes={lanes}
          showLaneSelector={hasLane}
          statusChangeLoading={send.isBusy}
        />
      )}
    </EditStatusModal>
  );
}
