import type { PositionFix } from '@/sdk/location';

/** A position that no device has measured. */
export function createPositionFix({ latitude, longitude }: { latitude: number; longitude: number }): PositionFix {
  return {
    coords: {
      latitude,
      longitude,
      altitude: null,
      accuracy: null,
      altitudeAccuracy: null,
      heading: null,
      speed: null,
    },
    timestamp: Date.now(),
  };
}
