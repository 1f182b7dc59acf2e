import * as Location from 'expo-location';
import { askInTurn } from '@/sdk/permissions/askInTurn';

export { type LocationObject as PositionFix, PermissionStatus } from 'expo-location';

export type LocationPermission = Pick<Location.LocationPermissionResponse, 'status' | 'granted' | 'canAskAgain'> & {
  /** The user lets the app know the neighbourhood alone, some miles wide. */
  isApproximate: boolean;
};

export function areLocationServicesEnabled(): Promise<boolean> {
  return Location.hasServicesEnabledAsync();
}

/** Whether the app may know the position while it is in front. */
export async function getLocationPermission(): Promise<LocationPermission> {
  return readPermission(await Location.getForegroundPermissionsAsync());
}

/** The system asks the user while it still may, and answers for them afterwards. */
export async function requestLocationPermission(): Promise<LocationPermission> {
  return readPermission(await askInTurn(Location.requestForegroundPermissionsAsync));
}

const readPermission = ({ ios, android, ...answer }: Location.LocationPermissionResponse): LocationPermission => ({
  ...answer,
  isApproximate: ios?.accuracy === 'reduced' || android?.accuracy === 'coarse',
});

export async function getPosition({ precise = false } = {}) {
  return Location.getCurrentPositionAsync({
    accuracy: precise ? Location.LocationAccuracy.Highest : await getSparingAccuracy(),
    mayShowUserSettingsDialog: false,
  });
}

/** Tells of each new position until the function given back is called. After a failure there are no more. */
export function watchPosition(
  onPosition: (position: Location.LocationObject) => void,
  onFailure: (error: unknown) => void,
) {
  let stopped = false;
  let stopDevice = () => {};
  const fail = (error: unknown) => {
    if (!stopped) onFailure(error);
  };

  const start = async () => {
    const subscription = await Location.watchPositionAsync(
      {
        accuracy: await getSparingAccuracy(),
        timeInterval: 2000,
        distanceInterval: 10,
        mayShowUserSettingsDialog: false,
      },
      position => {
        if (!stopped) onPosition(position);
      },
      // iPhones end a watch when they lose the network or their location is switched off.
      reason => fail(new Error(reason)),
    );
    stopDevice = () => subscription.remove();
    if (stopped) stopDevice();
  };
  start().catch(fail);

  return () => {
    stopped = true;
    stopDevice();
  };
}

/**
 * Without Google's location accuracy an Android phone has satellites alone, and asks them only for a high accuracy. The
 * library would ask the user to switch it on, and again each time its dialog has closed.
 */
async function getSparingAccuracy() {
  const status = await Location.getProviderStatusAsync().catch(() => undefined);
  return status?.networkAvailable === false ? Location.LocationAccuracy.High : Location.LocationAccuracy.Balanced;
}
