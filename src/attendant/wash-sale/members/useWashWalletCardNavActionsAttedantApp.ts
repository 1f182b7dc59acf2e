import { goToAttendantHome } from '@/attendant/routes/goToAttendantHome';
import { useLocationContext } from '@/features/locations/LocationContext';

export function useWashWalletCardNavActionsAttedantApp(handleNavToGetNewWash: () => void) {
  const { currentLocation } = useLocationContext();
  // Nothing is sold away from a site.
  return { getNewWash: () => (currentLocation ? handleNavToGetNewWash() : goToAttendantHome()) };
}
