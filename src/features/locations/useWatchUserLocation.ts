import { useEffect, useState } from 'react';
import { ErrorUtility } from '@/core';
import { getPosition, type PositionFix, watchPosition } from '@/sdk/location';
import { getIsAndroidEmulator } from './getIsAndroidEmulator';
import { RefreshLocationEvent } from './RefreshLocationEvent';

const LONGEST_WAIT_MS = 10_000;
const PAUSE_AFTER_FAILURE_MS = 60_000;

/** The device's last position, which stays when the permission goes. */
export function useWatchUserLocation(granted: boolean, hasServicesEnabled = true) {
  const [userLocation, setUserLocation] = useState<PositionFix>();
  const [firstWatchComplete, setFirstWatchComplete] = useState(false);
  const [isForceRefreshing, setIsForceRefreshing] = useState(false);
  const canWatch = granted && hasServicesEnabled;

  useEffect(() => {
    if (!canWatch) return;
    setFirstWatchComplete(false);

    // Some devices never find out where they are: emulators, and tablets deep inside a building.
    const timer = setTimeout(() => {
      const device = getIsAndroidEmulator() ? ' on Android emulator' : '';
      console.warn(`Location watch timed out${device} - continuing without location`);
      setFirstWatchComplete(true);
    }, LONGEST_WAIT_MS);

    let restart: ReturnType<typeof setTimeout> | undefined;
    const watch = () =>
      watchPosition(
        position => {
          clearTimeout(timer);
          setUserLocation(position);
          setFirstWatchComplete(true);
        },
        error => {
          clearTimeout(timer);
          setFirstWatchComplete(true);
          // Said once. A tablet without a network may fail all day.
          if (!restart) ErrorUtility.captureError(error);
          restart = setTimeout(() => {
            stopWatching();
            stopWatching = watch();
          }, PAUSE_AFTER_FAILURE_MS);
        },
      );
    let stopWatching = watch();
    // The watch goes on whether or not this succeeds.
    const refresh = () => getPosition().then(setUserLocation, () => {});
    RefreshLocationEvent.subscribe(refresh);

    return () => {
      clearTimeout(timer);
      clearTimeout(restart);
      stopWatching();
      RefreshLocationEvent.unsubscribe(refresh);
    };
  }, [canWatch]);

  const forceRefreshUserLocation = async () => {
    if (!granted) throw new Error('Location permissions are not granted. Can not force refresh user location');

    setIsForceRefreshing(true);
    await ErrorUtility.watchError(() => getPosition({ precise: true }))
      .then(setUserLocation)
      .finally(() => setIsForceRefreshing(false));
  };

  return { userLocation, firstWatchComplete, isForceRefreshing, forceRefreshUserLocation };
}
