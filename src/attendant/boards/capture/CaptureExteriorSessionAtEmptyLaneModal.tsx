import type { LaneRecord } from '@/attendant/boards/rows/useGetActiveLanesAtLocation';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useSessionActions } from '@/attendant/sessions/useSessionActions';
import { useModal, wait } from '@/core';
import { useAction, ZudConfirmationModal } from '@/ui';

interface CaptureExteriorSessionAtEmptyLaneModalProps {
  visible: boolean;
  onClose: () => void;
  lane?: LaneRecord;
}

/** Has the camera of a gate look for the car that it missed. */
export function CaptureExteriorSessionAtEmptyLaneModal({
  visible,
  onClose,
  lane,
}: CaptureExteriorSessionAtEmptyLaneModalProps) {
  const { navigate } = useAttendantWizardNavigation();
  const { showLoadingWithText, closeLoading } = useModal();
  const { captureManualSessionAtLane } = useSessionActions();

  const capture = useAction(async () => {
    if (!lane) return;
    showLoadingWithText(`Capturing vehicle at ${lane.display_name}...`);
    const capturing = captureManualSessionAtLane(lane);
    await Promise.allSettled([capturing]);
    closeLoading();
    onClose();

    await capturing;
    await wait(MODAL_CLOSES_MS);
    navigate(EAttendantWizardScreens.Home, { washCompleteData: undefined, showSessionStatusPicker: false });
  }, 'There was an error capturing the vehicle, please try again');

  return (
    lane && (
      <ZudConfirmationModal
        visible={visible}
        titleText={`Capture Vehicle At ${lane.display_name}`}
        infoText="This will trigger the gate camera to capture the vehicle"
        submitActionLoading={capture.isBusy}
        onConfirm={() => capture.run()}
        onClose={onClose}
        onGoBack={onClose}
      />
    )
  );
}

/** A screen that opens under a closing modal may stay without touches on a phone. */
export const MODAL_CLOSES_MS = 50;
