import { geocodeAsync } from 'expo-location';

/**
 * The place that an address or a zip code names, if the device knows one. Android refuses to look while the app has
 * no location permission.
 */
export async function findPlace(address: string): Promise<{ latitude: number; longitude: number } | undefined> {
  const [place] = await geocodeAsync(address);
  return place;
}
