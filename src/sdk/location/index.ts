import * as Location from 'expo-location';

export { type LocationObject as PositionFix, PermissionStatus } from 'expo-location';

export type LocationPermission = Pick<Location.LocationPermissionResponse, 'status' | 'granted' | 'canAskAgain'>;

export function areLocationServicesEnabled(): Promise<boolean> {
  return Location.hasServicesEnabledAsync();
}

/** Whether the app may know the position while it is in front. */
export function getLocationPermission(): Promise<LocationPermission> {
  return Location.getForegroundPermissionsAsync();
}

/** The system asks the user while it still may, and answers for them afterwards. */
export function requestLocationPermission(): Promise<LocationPermission> {
  return Location.requestForegroundPermissionsAsync();
}

export function getPosition({ precise = false } = {}) {
  return Location.getCurrentPositionAsync({
    accuracy: precise ? Location.LocationAccuracy.Highest : Location.LocationAccuracy.Balanced,
  });
}

/** Tells of each new position until the function given back is called. */
export function watchPosition(
  onPosition: (position: Location.LocationObject) => void,
  onFailure: (error: unknown) => void,
) {
  let stopped = false;
  let stopDevice = () => {};

  Location.watchPositionAsync(
    { accuracy: Location.LocationAccuracy.Balanced, timeInterval: 2000, distanceInterval: 10 },
    position => {
      if (!stopped) onPosition(position);
    },
  ).then(
    subscription => {
      stopDevice = () => subscription.remove();
      if (stopped) stopDevice();
    },
    error => {
      if (!stopped) onFailure(error);
    },
  );

  return () => {
    stopped = true;
    stopDevice();
  };
}
