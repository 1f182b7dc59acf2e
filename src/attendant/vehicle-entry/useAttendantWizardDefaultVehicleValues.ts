import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useLocationContext } from '@/features/locations/LocationContext';

export interface DefaultVehicleValues {
  licensePlateNumber: string;
  licensePlateState?: string | null;
}

/** The plate that the cameras have read on the car at the lane. */
export function useAttendantWizardDefaultVehicleValues(): DefaultVehicleValues | undefined {
  const { licensePlateNumber, licensePlateState } = useTunnelSessionsContext().selectedTunnelSession?.vehicleData ?? {};
  const { currentLocation } = useLocationContext();
  if (!licensePlateNumber) return undefined;
  return { licensePlateNumber, licensePlateState: licensePlateState || currentLocation?.state__c };
}
