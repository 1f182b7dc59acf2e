import Constants from 'expo-constants';

/** Browsers have no geocoder: the sandbox knows the places of its sample city. */
export async function findPlace(address: string): Promise<{ latitude: number; longitude: number } | undefined> {
  const { apiUrl, tenantKey } = Constants.expoConfig?.extra ?? {};
  const response = await fetch(`${apiUrl}/anonymous/sample-places/${encodeURIComponent(address)}`, {
    headers: { 'Zud-Tenant': tenantKey },
  });
  if (!response.ok) throw new Error(`No geocoder answered for "${address}" (${response.status}).`);
  const text = await response.text();
  return text ? JSON.parse(text) : undefined;
}
