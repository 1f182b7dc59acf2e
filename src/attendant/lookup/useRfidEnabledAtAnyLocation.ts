import { useLocationContext } from '@/features/locations/LocationContext';

/** Customers come to all sites with the tag that one of them has given them. */
export function useRfidEnabledAtAnyLocation() {
  return useLocationContext().locations?.some(({ uses_rfid }) => uses_rfid) ?? false;
}
