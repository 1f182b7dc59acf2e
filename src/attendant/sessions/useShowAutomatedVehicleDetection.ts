import { EIntegrationKeys } from '@/common';
import { useBrandingContext } from '@/core';
import { useCurrentLocationIntegration } from '@/features/locations/useCurrentLocationIntegration';
import { useActiveLanes } from './useActiveLanes';

/** Whether the cameras of the current site tell of the cars in its lanes. */
export function useShowAutomatedVehicleDetection() {
  const { attendantModeConfiguration } = useBrandingContext();
  const { currentPosIntegrationKey } = useCurrentLocationIntegration();
  const hasLanes = useActiveLanes().length > 0;

  return (
    !!attendantModeConfiguration?.enable_automated_vehicle_detection &&
    hasLanes &&
    currentPosIntegrationKey === EIntegrationKeys.ZUD
  );
}
