import { useState } from 'react';
import { EmptyLaneCard } from '@/attendant/boards/cards/EmptyLaneCard';
import type { LaneRecord } from '@/attendant/boards/rows/useGetActiveLanesAtLocation';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useBrandingContext } from '@/core';
import { CaptureExteriorSessionAtEmptyLaneModal } from './CaptureExteriorSessionAtEmptyLaneModal';

/** A gate where no car was seen. Should one stand there, staff can have it captured. */
export function ExteriorSessionEmptyLaneCard({ lane }: { lane: LaneRecord }) {
  const { navigate } = useAttendantWizardNavigation();
  const { attendantModeConfiguration } = useBrandingContext();
  const [isAsking, setIsAsking] = useState(false);

  const capture = () => {
    if (attendantModeConfiguration?.require_mobile_capture_for_manual_lane_scans) {
      navigate(EAttendantWizardScreens.CaptureVehicleImage, { laneId: lane.id });
    } else {
      setIsAsking(true);
    }
  };

  return (
    <>
      <EmptyLaneCard lane={lane} handleCapture={capture} />
      {isAsking && <CaptureExteriorSessionAtEmptyLaneModal visible lane={lane} onClose={() => setIsAsking(false)} />}
    </>
  );
}
