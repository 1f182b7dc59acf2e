import { use } from 'react';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useExteriorSessionsContext } from '@/attendant/sessions/lists/ExteriorSessionsContext';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useSessionActions } from '@/attendant/sessions/useSessionActions';
import { EInteriorServiceTunnelSessionStatusId, EWashTypesCleaningCategory } from '@/common';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { BottomSheetContext } from '@/ui';
import { AddInteriorVehicle } from './AddInteriorVehicle';

const { AtLoadingBelt, Pending } = EInteriorServiceTunnelSessionStatusId;

/** Gives what brings a car from outside to the interior line, to a certain lane or to the waiting ones. */
export function useAddInteriorVehicle() {
  const { navigate } = useAttendantWizardNavigation();
  const { setContentAndOpenModal, closeBottomSheetModal } = use(BottomSheetContext);
  const { setSelectedTunnelSessionId } = useTunnelSessionsContext();
  const { washCompleteExteriorSessionEligibleForInteriorActions: eligible } = useExteriorSessionsContext();
  const { mergeWashSelections, setRequestedInteriorLaneId } = useGetWashContext();
  const { correctInteriorStatus } = useSessionActions();

  const sell = (session: TunnelSession, laneId?: string) => {
    // The board has begun a new sale. What is chosen for it here stays.
    setSelectedTunnelSessionId(session.sessionData.id, { goesOn: true });
    mergeWashSelections({ cleaningCategory: EWashTypesCleaningCategory.Interior });
    setRequestedInteriorLaneId?.(laneId);
    closeBottomSheetModal();
    navigate(EAttendantWizardScreens.SelectInteriorWash, { hideSkipButton: true });
  };

  const place = async ({ sessionData }: TunnelSession, laneId?: string) => {
    setSelectedTunnelSessionId(sessionData.id);
    await correctInteriorStatus(sessionData.id, laneId ? AtLoadingBelt : Pending, laneId);
    closeBottomSheetModal();
  };

  return (laneId?: string) =>
    setContentAndOpenModal(
      <AddInteriorVehicle
        onClose={closeBottomSheetModal}
        onPurchaseInterior={session => sell(session, laneId)}
        onSelectInteriorSessionWithActivity={session => place(session, laneId)}
        completedExteriorSessionsWithoutInterior={(eligible ?? []).toSorted(
          (one, other) => getChangedAt(other) - getChangedAt(one),
        )}
      />,
    );
}

const getChangedAt = ({ sessionData }: TunnelSession) => Date.parse(sessionData.statusModified ?? '') || 0;
