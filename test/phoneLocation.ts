import { act } from '@testing-library/react-native';
import { createPositionFix } from '@/features/locations/createPositionFix';
import type * as sdk from '@/sdk/location';

type Place = { latitude: number; longitude: number };

/** At the site "Monona Shore". */
export const MONONA: Place = { latitude: 43.0571, longitude: -89.3266 };
/** Customers of this site scan the gate. */
export const HILLDALE: Place = { latitude: 43.0729, longitude: -89.4536 };
/** Sells interior and detail services beside the washes. */
export const FITCHBURG: Place = { latitude: 43.0231, longitude: -89.4241 };
/** At no site. */
export const ON_THE_ROAD: Place = { latitude: 43.2, longitude: -89.6 };

let place: Place | undefined = MONONA;
let permission = { isApproximate: false, isRefused: false };
const watchers = new Set<(fix: sdk.PositionFix) => void>();

/**
 * Moves the phone, which stands at a site before each test. Without a place its location is switched off. It may tell
 * the app the neighbourhood alone, or nothing.
 */
export function placePhone(next?: Place, { isApproximate = false, isRefused = false } = {}) {
  place = next;
  permission = { isApproximate, isRefused };
  act(() => {
    for (const tell of watchers) if (next) tell(createPositionFix(next));
  });
}

// What stands in for `@/sdk/location`.

export const PermissionStatus = { GRANTED: 'granted', DENIED: 'denied', UNDETERMINED: 'undetermined' };

export const areLocationServicesEnabled = async () => Boolean(place);

export const getLocationPermission = async () => ({
  status: permission.isRefused ? PermissionStatus.DENIED : PermissionStatus.GRANTED,
  granted: !permission.isRefused,
  canAskAgain: true,
  isApproximate: permission.isApproximate,
});

export const requestLocationPermission = getLocationPermission;

export async function getPosition() {
  if (!place) throw new Error('The location of this phone is switched off.');
  return createPositionFix(place);
}

export function watchPosition(onPosition: (fix: sdk.PositionFix) => void) {
  watchers.add(onPosition);
  if (place) onPosition(createPositionFix(place));
  return () => watchers.delete(onPosition);
}
